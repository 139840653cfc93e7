import {existsSync} from 'node:fs';
import {delimiter, join} from 'node:path';
import {type Browser, type CDPSession, chromium, type Page} from '@playwright/test';
import {bin, Problem, runCommand} from './processes';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The Chromium of this machine: the one that `CHROMIUM_PATH` names, one on the PATH, or Playwright's own. */
export function findChromium(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const usual = folders.flatMap((folder: string) => names.map(name => join(folder, name)));
  const places = process.env.CHROMIUM_PATH
    ? [process.env.CHROMIUM_PATH]
    : [...usual, chromium.executablePath()];
  return places.find(path => existsSync(path));
}

/** Installs Chromium first where there is none. */
export async function getChromium(): Promise<string> {
  const found = findChromium();
  if (found) return found;
  const named = process.env.CHROMIUM_PATH;
  if (named) throw new Problem(`CHROMIUM_PATH names ${named}, which is not there.`);

  const output = await install();
  const installed = findChromium();
  if (installed) return installed;
  throw new Problem(
    `${output}\nThere is no Chromium, and it can't be installed: install one, or name it by CHROMIUM_PATH.`,
  );
}

export const launchChromium = async (): Promise<Browser> =>
  chromium.launch({executablePath: await getChromium()});

/** A page as large as a phone, which can evaluate functions of these files. */
export async function newPhone(browser: Browser): Promise<Page> {
  const page = await browser.newPage({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});
  // Functions compiled by tsx call this helper, which a page lacks.
  await page.addInitScript('globalThis.__name = value => value');
  return page;
}

/**
 * Touches a place of the page, and gives what `watch` has found in `result`. It watches before the touch comes: on a
 * slow processor, a touch overtakes a function that is only on its way.
 */
export async function touch<Input, T>(
  page: Page,
  place: {x: number; y: number},
  watch: (input: Input) => {result: Promise<T>},
  input: Input,
): Promise<T> {
  const watched = await page.evaluateHandle(watch as (input: unknown) => ReturnType<typeof watch>, input);
  await page.touchscreen.tap(place.x, place.y);
  return watched.evaluate(({result}) => result);
}

/** Scrolls what lies in the middle of the page, as fast as a fling. */
export async function scrollBy(devTools: CDPSession, yDistance: number): Promise<void> {
  const gesture = {x: 195, y: 400, speed: 6000, gestureSourceType: 'mouse', preventFling: true} as const;
  await devTools.send('Input.synthesizeScrollGesture', {...gesture, yDistance});
}

async function install(): Promise<string> {
  const isRootOnDebian = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  if (!isRootOnDebian)
    return (await runCommand(process.execPath, [bin.playwright, 'install', 'chromium'])).output;
  const env = {DEBIAN_FRONTEND: 'noninteractive'};
  await runCommand('apt-get', ['update', '-q'], {env});
  return (await runCommand('apt-get', ['install', '-qy', '--no-install-recommends', 'chromium'], {env}))
    .output;
}
