import {bin, type Ended, type Options, Problem, runNode} from './processes';

/** Makes the optimised bundles: Hermes code for the phones, a site for the browser. */
export async function exportApp(
  folder: string,
  platforms: ('ios' | 'android' | 'web')[],
  options?: Options,
): Promise<Ended> {
  const chosen = platforms.flatMap(platform => ['--platform', platform]);
  const ended = await runNode([bin.expo, 'export', '--output-dir', folder, ...chosen], options);
  if (ended.status !== 0) throw new Problem(ended.output);
  return ended;
}
