import {bin, type Ended, Problem, runNode} from './processes';

/** Makes the optimised bundles: Hermes code for the phones, a site for the browser. */
export async function exportApp(
  folder: string,
  platforms: ('ios' | 'android' | 'web')[],
  {project = '.', env = {}}: {project?: string; env?: Record<string, string>} = {},
): Promise<Ended> {
  const chosen = platforms.flatMap(platform => ['--platform', platform]);
  const ended = await runNode([bin.expo, 'export', project, '--output-dir', folder, ...chosen], {env});
  if (ended.status !== 0) throw new Problem(ended.output);
  return ended;
}
