/*
 * Drags the sheet of cards down and up, then swipes to the next card and back, in the app and in a
 * bare page by turns. The touches are sent through Chromium's DevTools protocol, while a loop
 * inside the page notes the time of each frame. Every run gives one mean for dragging and one for
 * swiping, and the figures are the medians of these means. Each gesture ends where it began, so
 * that the next run finds the page as the last one did.
 */
import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import {type Figure, median} from '../bench';
import {keptAccounts} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {openList} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const RUNS = 5;
const FIELD = 'input, textarea';

/** How smoothly the sheet of cards follows the finger, and the cards a swipe, on a processor as slow as a phone's. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const at = async (folder: string) => `http://localhost:${await serveSite(folder, 0)}`;
  const browser = await launchChromium();

  // The list invites to rate only what was counted before it opened.
  const counted = {'app/@TL_STORAGE_UNRATED_EPISODES': JSON.stringify({total: 600, day: ''})};
  // The count comes last, so it wins over an entry of the same name from the account.
  const kept = {...(await keptAccounts(service.fetch, ['ada'])), ...counted};
  const address = `${await at(site)}/?phone=ios&service=${service.port}`;
  const ours = await openList(browser, address, kept, '[role=tab]');
  await ours.getByTestId('EpisodesListPage_tab').click();
  await ours.getByRole('button', {name: /^How was it/}).click();
  const picture = encodeURIComponent(
    `http://localhost:${service.port}/pictures/shows?id=1&width=200&height=300`,
  );
  const plain = await openList(browser, `${await at(bareSite)}/?cards=${picture}`, {}, FIELD);

  const seen = {ours: [] as Moved[], plain: [] as Moved[]};
  // The first time pictures and code still load.
  for (let run = 0; run <= RUNS; run++) {
    // One after the other, never at once, so the pages don't slow each other down.
    const both = {ours: await move(ours), plain: await move(plain)};
    if (run === 0) continue;
    seen.ours.push(both.ours);
    seen.plain.push(both.plain);
  }
  await browser.close();
  const compare = (name: string, of: keyof Moved): Figure => ({
    name: `Cards to rate, a frame of ${name}`,
    unit: 'ms',
    ours: median(seen.ours.map(moved => moved[of])),
    plain: median(seen.plain.map(moved => moved[of])),
  });
  return [compare('dragging the sheet', 'drag'), compare('swiping', 'swipe')];
}

/** The mean time between two frames. */
interface Moved {
  drag: number;
  swipe: number;
}

async function move(page: Page): Promise<Moved> {
  // Both pages are open in one browser, and a page in the background may get no animation frames.
  await page.bringToFront();
  await page.locator(FIELD).first().waitFor();
  const devTools = await page.context().newCDPSession(page);
  // The protocol wants no points at all when a touch ends.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 195, y = 420) =>
    devTools.send('Input.dispatchTouchEvent', {type, touchPoints: type === 'touchEnd' ? [] : [{x, y}]});
  // Four times slower, and only once the cards are there. It is set back to 1 below, so that the
  // other page's turn and the next wait run at full speed.
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});

  // Down and up again, so that the sheet stays open.
  const drag = await timeFrames(page, async () => {
    await touch('touchStart');
    // Steps of 4 px, from 420 down to 540, and then back.
    for (let by = 0; by <= 120; by += 4) await touch('touchMove', 195, 420 + by);
    for (let by = 120; by >= 0; by -= 4) await touch('touchMove', 195, 420 + by);
    await touch('touchEnd');
  });
  // To the next card, and back.
  const swipe = await timeFrames(page, async () => {
    for (const [from, to] of [
      [340, 40],
      [40, 340],
    ] as const) {
      await touch('touchStart', from);
      // Twenty steps of 15 px: from 340 the first goes to 325 and the last to 40.
      for (let step = 1; step <= 20; step++) await touch('touchMove', from + ((to - from) * step) / 20);
      await touch('touchEnd');
      // Leaves time for the card to come to rest before the next touch. These frames count in the
      // mean too.
      await page.waitForTimeout(600);
    }
  });
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 1});
  return {drag, swipe};
}

/**
 * Unlike the function of this name in `lib/scrolling`, it times whatever `work` does.
 */
async function timeFrames(page: Page, work: () => Promise<void>): Promise<number> {
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(globalThis, {frames});
    const look = (now: number) => {
      frames.push(now);
      // Each call puts a new list on the global object, which ends the loop of the call before.
      // Otherwise the loops would add up from run to run.
      if ((globalThis as unknown as {frames: number[]}).frames === frames) requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await work();
  return page.evaluate(() => {
    const {frames} = globalThis as unknown as {frames: number[]};
    // There is one gap fewer than frames: 61 frames within 1,000 ms give 1,000 / 60, about 16.7
    // ms.
    return ((frames.at(-1) ?? 0) - (frames[0] ?? 0)) / (frames.length - 1);
  });
}
