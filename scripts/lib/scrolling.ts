import type {Browser, Page} from '@playwright/test';
import {leaveOnPhone} from './accounts';
import {newPhone, scrollBy} from './chromium';
import {countRedraws} from './redraws';

/** Opens a page with a list, when its first row is there: what `row` selects. */
export async function openList(
  browser: Browser,
  address: string,
  kept: Record<string, string>,
  row: string,
  prepare?: (page: Page) => Promise<unknown>,
) {
  const page = await newPhone(browser);
  await prepare?.(page);
  await page.addInitScript(leaveOnPhone, kept);
  await page.addInitScript(countRedraws);
  await page.goto(address);
  await page.waitForSelector(row);
  return page;
}

/** The list itself: what scrolls around the first row. */
export const listOf = (page: Page, row: string) =>
  page.evaluateHandle(selector => {
    let list = document.querySelector(selector);
    while (list && !['auto', 'scroll'].includes(getComputedStyle(list).overflowY)) list = list.parentElement;
    return list as HTMLElement;
  }, row);

/** Scrolls a list once to its end, so that all pages and pictures have loaded. Returns how far down that is. */
export async function readToEnd(page: Page, row: string): Promise<number> {
  const list = await listOf(page, row);
  const height = () => list.evaluate(({scrollHeight}) => scrollHeight);
  for (let before = 0, unchanged = 0; unchanged < 8; ) {
    await list.evaluate(element => {
      element.scrollTop = element.scrollHeight;
    });
    await page.waitForTimeout(300);
    const now = await height();
    unchanged = now === before ? unchanged + 1 : 0;
    before = now;
  }
  return list.evaluate(({scrollTop}) => scrollTop);
}

/** The mean time between frames while the list is scrolled back to its start. */
export async function timeFrames(page: Page, row: string, far: number): Promise<number> {
  const list = await listOf(page, row);
  await list.evaluate((element, far) => {
    element.scrollTop = far;
  }, far);
  await page.waitForTimeout(1000);
  const devTools = await page.context().newCDPSession(page);
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(globalThis, {frames});
    const look = (now: number) => {
      frames.push(now);
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  // On a busy machine, a gesture may end before its time.
  for (let left = far, gestures = 0; left > 100; gestures++) {
    if (gestures === 3) throw new Error(`Scrolled to ${left} only.`);
    await scrollBy(devTools, left);
    left = await list.evaluate(({scrollTop}) => scrollTop);
  }
  return page.evaluate(() => {
    const {frames} = globalThis as unknown as {frames: number[]};
    return ((frames.at(-1) ?? 0) - (frames[0] ?? 0)) / (frames.length - 1);
  });
}
