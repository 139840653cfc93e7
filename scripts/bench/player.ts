/*
 * Plays a podcast in an article for ten seconds, pauses it, and measures the same page for another
 * ten. The paused page serves as the plain side of the figure, so the difference is what playing
 * costs. While it plays, React's draws are checked as well, and the benchmark throws if anything
 * but the progress line was drawn.
 */
import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {keptAccounts, leaveOnPhone} from '../lib/accounts';
import {exportApp} from '../lib/build';
import {launchChromium, newPhone} from '../lib/chromium';
import {countRedraws, type Redraws} from '../lib/redraws';
import {serveSite} from '../lib/site';

const SECONDS = 10;
const FOLDER = 'dist/bench/player';
/** An article with a podcast. */
const ARTICLE = {refId: 20};

/** How busy a page is while a podcast plays, compared with the same page while it is paused. */
export async function measure(): Promise<Figure[]> {
  await exportApp(FOLDER, ['web']);
  const service = await listen();
  const browser = await launchChromium();
  const page = await newPhone(browser);
  await page.addInitScript(countRedraws);
  // Scripts added this way run before the page's own, so the account is in the storage when the
  // app starts.
  await page.addInitScript(leaveOnPhone, await keptAccounts(service.fetch, ['ben']));
  await page.goto(`http://localhost:${await serveSite(FOLDER, 0)}/?phone=ios&service=${service.port}`);
  await page.getByTestId('HomePage_tab').click();
  await page.evaluate(params => tellvantis.push('HomeWPPostPage', params), ARTICLE);

  // The article's own. While it plays, the small player has another.
  const toggle = page.getByRole('button', {name: /^(Play|Pause)$/}).first();
  await toggle.click();
  await page.waitForLoadState('networkidle');
  const playing = await watch(page);
  // Of ten seconds, at least eight must have drawn the line. Fewer would mean that the podcast
  // hardly played, and then the figure says nothing.
  if (playing.times < SECONDS - 2 || playing.others > 0) {
    throw new Error(
      `In ${SECONDS} seconds React drew ${playing.times} times, and ${playing.others} parts besides the progress line.`,
    );
  }
  // The locator is looked up again for each click and matches either name, so the same one now
  // pauses.
  await toggle.click();
  const paused = await watch(page);
  await browser.close();
  return [{name: 'Podcast, a second of playing', unit: 'ms', ours: playing.work, plain: paused.work}];
}

/** What React draws, and how long a second keeps the page busy, in milliseconds. */
async function watch(page: Page): Promise<Redraws & {work: number}> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable');
  const busy = async () => {
    const {metrics} = await devTools.send('Performance.getMetrics');
    // The metric is a running total in seconds, made milliseconds here. Only the difference
    // between two readings means something.
    return 1000 * (metrics.find(({name}) => name === 'TaskDuration')?.value ?? 0);
  };
  const before = await busy();
  const redraws = await page.evaluate(async seconds => {
    const {redraws} = globalThis as unknown as {redraws: Redraws};
    Object.assign(redraws, {times: 0, others: 0, expected: '[data-testid=PlayerProgress]'});
    await new Promise(resolve => setTimeout(resolve, 1000 * seconds));
    return {...redraws};
  }, SECONDS);
  // From 1,200 ms before to 1,700 ms after, over 10 seconds, gives 50 ms of work a second.
  return {...redraws, work: ((await busy()) - before) / SECONDS};
}
