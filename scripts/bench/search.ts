import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import {type Figure, median} from '../bench';
import {keptAccounts} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {openList} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const RUNS = 5;
const FIELD = '[data-testid=searchField]';
/** Each of its beginnings finds something. A blank would make no search of its own. */
const WORDS = 'silver';
/** From an answer to the next key, in milliseconds: the results are just being drawn. */
const REST = 50;

/** How smoothly letters show while results arrive, on a processor as slow as a phone's. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const at = async (folder: string) => `http://localhost:${await serveSite(folder, 0)}`;
  const browser = await launchChromium();

  const kept = await keptAccounts(service.fetch, ['ben']);
  const ours = await openList(
    browser,
    `${await at(site)}/?phone=ios&service=${service.port}`,
    kept,
    '[role=tab]',
  );
  await ours.evaluate(() => tellvantis.push('SearchListPage', {autofocus: true}));
  const plain = await openList(browser, `${await at(bareSite)}/?search=${service.port}`, {}, FIELD);

  const seen = {ours: [] as Typed[], plain: [] as Typed[]};
  // The first time pictures and code still load.
  for (let run = 0; run <= RUNS; run++) {
    const both = {ours: await type(ours), plain: await type(plain)};
    if (run === 0) continue;
    seen.ours.push(both.ours);
    seen.plain.push(both.plain);
  }
  await browser.close();
  const compare = (name: string, of: (typed: Typed) => number): Figure => ({
    name: `Typing a search, ${name}`,
    unit: 'ms',
    ours: median(seen.ours.map(of)),
    plain: median(seen.plain.map(of)),
  });
  return [compare('a frame', ({frame}) => frame), compare('key to letter', ({letter}) => letter)];
}

interface Typed {
  /** The mean time between two frames. */
  frame: number;
  /** The median time from a key to the frame that shows its letter. */
  letter: number;
}

async function type(page: Page): Promise<Typed> {
  await page.bringToFront();
  const field = page.locator(FIELD);
  await field.fill('');
  await field.focus();
  await page.waitForTimeout(1000);
  const devTools = await page.context().newCDPSession(page);
  const slowDown = (rate: number) => devTools.send('Emulation.setCPUThrottlingRate', {rate});
  await slowDown(4);
  await page.evaluate(watchTyping);
  for (const text of WORDS) {
    const answer = page.waitForResponse(/multi_search/);
    await devTools.send('Input.dispatchKeyEvent', {type: 'char', text});
    await answer;
    await page.waitForTimeout(REST);
  }
  const {frames, letters} = await page.evaluate(
    () => (globalThis as unknown as {typed: {frames: number[]; letters: number[]}}).typed,
  );
  await slowDown(1);
  return {
    frame: ((frames.at(-1) ?? 0) - (frames[0] ?? 0)) / (frames.length - 1),
    letter: median(letters),
  };
}

function watchTyping() {
  const frames: number[] = [];
  const letters: number[] = [];
  Object.assign(globalThis, {typed: {frames, letters}});
  const look = (now: number) => {
    frames.push(now);
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  const time = ({timeStamp}: Event) => {
    // After the next frame was drawn.
    requestAnimationFrame(() => setTimeout(() => letters.push(performance.now() - timeStamp)));
  };
  document.addEventListener('input', time, true);
}
