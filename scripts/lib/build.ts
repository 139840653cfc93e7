import {bin, type Ended, type Options, Problem, runNode} from './processes';

export type Platform = 'ios' | 'android' | 'web';

/** Makes the optimised bundles: Hermes code for the phones, a site for the browser. */
export async function exportApp(
  folder: string,
  platforms: Platform[],
  options?: Options,
  more: string[] = [],
): Promise<Ended> {
  const chosen = platforms.flatMap(platform => ['--platform', platform]);
  const ended = await runNode([bin.expo, 'export', '--output-dir', folder, ...chosen, ...more], options);
  if (ended.status !== 0) throw new Problem(ended.output);
  return ended;
}

/** Exports our app and the bare one, made alike. */
export async function exportBoth(platforms: Platform[]): Promise<[ours: string, bare: string]> {
  const folder = (name: string) => `${process.cwd()}/dist/bench/${name}-${platforms[0]}`;
  await exportApp(folder('ours'), platforms);
  await exportApp(folder('bare'), platforms, {cwd: 'scripts/bare'});
  return [folder('ours'), folder('bare')];
}
