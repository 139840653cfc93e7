/*
 * Exports the app for the web, serves it beside a local service, and turns counts of its work into
 * figures. `measure` takes one page through a first start, a reload and a show, then another
 * through returns to a list before and after it is read to its end. Each count belongs to the step
 * just taken, so the order decides which figure gets the work.
 */
import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {keptAccounts} from '../lib/accounts';
import {exportApp} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {countWork, logWorkOf, type Work} from '../lib/counts';
import {openList, readToEnd} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const FOLDER = 'dist/bench/work';
const TICK = '[role=checkbox]';
/**
 * The keys are fields of `Work`. Each one also gives a figure for the return to the list, in this
 * order.
 */
const names = {
  trips: 'round trips',
  requests: 'requests',
  read: 'KB read',
  written: 'KB written',
  drawn: 'components drawn again',
} as const;

/** What the app asks for, writes and draws, which costs battery, data and smoothness. On any machine it is the same. */
export async function measure(): Promise<Figure[]> {
  await exportApp(FOLDER, ['web']);
  const service = await listen();
  const address = `http://localhost:${await serveSite(FOLDER, 0)}/?phone=ios&service=${service.port}`;
  const browser = await launchChromium();
  const ada = await keptAccounts(service.fetch, ['ada']);
  const open = async (kept: Record<string, string>, sight: string) =>
    openList(browser, address, kept, sight, logWorkOf);

  const home = await open(ada, '[data-testid=HomeView]');
  const first = await countWork(home);
  // The browser's storage outlives a reload, so this start finds what the first one kept.
  await home.reload();
  const second = await countWork(home);
  const show = await countWork(home, () =>
    home.evaluate(() => tellvantis.push('ShowPagePage', {showId: 16})),
  );
  await home.close();

  const settings = JSON.stringify({profile: {FILTER_TAB_ORDER: 'FILTER_TAB_EPISODES'}});
  const list = await open({...ada, 'app/@TL_FILTER': settings}, TICK);
  // The result is dropped: this takes up the work of opening the list, which the next count would
  // otherwise include.
  await countWork(list);
  // Taken while the list is still short, to stand beside the same return once `readToEnd` has made
  // it long.
  const plain = await comeBack(list);
  await readToEnd(list, TICK);
  const ours = await comeBack(list);
  await browser.close();

  const figure = (name: string, unit: keyof Work, work: Work) => ({
    name,
    unit: names[unit],
    ours: work[unit],
  });
  return [
    figure('Home, first start until complete', 'trips', first),
    figure('Home, second start until complete', 'trips', second),
    figure('Second start', 'requests', second),
    figure('Second start', 'written', second),
    figure('Show page until complete', 'trips', show),
    ...(Object.keys(names) as (keyof Work)[]).map(unit => ({
      ...figure('Return to a long list, and to a short one', unit, ours),
      plain: plain[unit],
    })),
  ];
}

/** The app was left for a moment. */
const comeBack = (page: Page) =>
  countWork(page, () =>
    page.evaluate(() => {
      // Both run in one evaluation, with no wait between leaving and coming back.
      tellvantis.leave();
      tellvantis.comeBack();
    }),
  );
