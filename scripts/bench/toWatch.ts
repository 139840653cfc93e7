import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import type {Figure} from '../bench';
import {keptAccounts, keptOf} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {openList, readToEnd, timeFrames} from '../lib/scrolling';
import {serveSite} from '../lib/site';
import {timeTicks} from '../lib/ticks';

/** Fewer than the season has episodes: after its last one, the list is read again and has another order. */
const TICKS = 11;
/** Nearly two hundred shows down. */
const FAR = 25_000;
const TICK = '[role=checkbox]';

/** A list of 400 shows and 3,000 episodes to watch: how soon a tick shows, and how smoothly it scrolls. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const at = async (folder: string) => `http://localhost:${await serveSite(folder, 0)}`;
  const browser = await launchChromium();

  // The longest shows first, so that none is finished during the run.
  const settings = JSON.stringify({
    profile: {FILTER_TAB_ORDER: 'FILTER_TAB_EPISODES'},
    episodes: {FILTER_EPISODES_ORDER: 'FILTER_EPISODES_MORE_EPISODES'},
  });
  const kept = {...(await keptAccounts(service.fetch, ['ada'])), 'app/@TL_FILTER': settings};
  const ours = await openList(browser, `${await at(site)}/?phone=ios&service=${service.port}`, kept, TICK);
  const plain = await openList(
    browser,
    `${await at(bareSite)}/?toWatch&service=${service.port}`,
    await keptOf(ours, 'toWatch'),
    TICK,
  );

  for (const page of [ours, plain]) await readToEnd(page, TICK);
  const frames = {ours: await timeFrames(ours, TICK, FAR), plain: await timeFrames(plain, TICK, FAR)};
  const ticks = {ours: await tick(ours), plain: await tick(plain)};
  await browser.close();
  return [
    {name: 'To-watch list, touch to changed row', unit: 'ms', ...ticks},
    {name: 'To-watch list, a frame of scrolling', unit: 'ms', ...frames},
  ];
}

/** Until the next episode is in its row. */
async function tick(page: Page): Promise<number> {
  const {time, rows} = await timeTicks(page, TICK, {times: TICKS, rest: 2000});
  if (rows !== 1) throw new Error(`One tick drew ${rows} rows anew.`);
  return time;
}
