/*
 * Opens the app as a phone without an account that has already begun the introduction, goes on to
 * the page of posters, and compares it with a bare page of posters. Both are read to their end
 * first, then scrolled, and ticked last. The pages take turns in each step, so they never work for
 * a measurement at the same time.
 */
import {version} from '#/package.json';
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {openList, readToEnd, timeFrames} from '../lib/scrolling';
import {serveSite} from '../lib/site';
import {timeTicks} from '../lib/ticks';

const POSTER = '[role=checkbox]';
/** Nearly three hundred posters down. */
const FAR = 16_000;
const ticks = {times: 15, rest: 500};

/** What a new member picks shows from: how soon a touch shows, and how smoothly 300 posters scroll. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const at = async (folder: string) => `http://localhost:${await serveSite(folder, 0)}`;
  const browser = await launchChromium();

  // The storage holds strings only, so the version is kept as JSON, with its quotes.
  const kept = {
    'app/@TL_VERSION': JSON.stringify(version),
    'app/@TL_STORAGE_ONBOARDING_STARTED': 'true',
  };
  const landing = '[data-testid=OnboardingView_landingShows]';
  const ours = await openList(browser, `${await at(site)}/?phone=ios&service=${service.port}`, kept, landing);
  // The landing page is on the screen by now, so the app is ready to be sent to another page.
  await ours.evaluate(() => tellvantis.push('OnboardingShowsPage'));
  await ours.waitForSelector(POSTER);
  const pictures = `http://localhost:${service.port}/pictures/shows?width=114&height=171`;
  const plain = await openList(
    browser,
    `${await at(bareSite)}/?picks=${encodeURIComponent(pictures)}`,
    {},
    POSTER,
  );

  // The distances found are not needed, since `FAR` is fixed. Reading to the end still comes
  // first, so the timed scrolling doesn't meet the posters for the first time.
  for (const page of [ours, plain]) await readToEnd(page, POSTER);
  const frames = {ours: await timeFrames(ours, POSTER, FAR), plain: await timeFrames(plain, POSTER, FAR)};
  const touches = {
    ours: (await timeTicks(ours, POSTER, ticks)).time,
    plain: (await timeTicks(plain, POSTER, ticks)).time,
  };
  await browser.close();
  return [
    {name: 'Posters to pick, touch to tick', unit: 'ms', ...touches},
    {name: 'Posters to pick, a frame of scrolling', unit: 'ms', ...frames},
  ];
}
