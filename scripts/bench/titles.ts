import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import {type Figure, median} from '../bench';
import {keptAccounts} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium, touch} from '../lib/chromium';
import {openList} from '../lib/scrolling';
import {serveSite} from '../lib/site';
import {timeTicks} from '../lib/ticks';

const RUNS = 15;
/** Leads from a poster to a show whose record is held. */
const POSTER = '[role=button][aria-label="Saltmarsh Creek"]';
const TICK = '[role=checkbox][aria-checked=false][aria-label*=S01E]';
/** Shows with a single season, of a thousand episodes and of sixteen. */
const [LONG, SHORT] = [11, 16];

/** From the touch on a poster to a page that shows the picture, the title and the buttons of the show. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const at = async (folder: string) => `http://localhost:${await serveSite(folder, 0)}`;
  const picture = `http://localhost:${service.port}/pictures/shows?id=1&width=390&height=250`;
  const browser = await launchChromium();

  const address = `${await at(site)}/?phone=ios&service=${service.port}`;
  const open = async (login: string) => {
    const kept = await keptAccounts(service.fetch, [login]);
    // No review is asked for after a tick.
    const token = kept['secure/@TL_TOKEN'] ?? '';
    const headers = {'X-Tellvantis-Key': 'bench', 'X-Tellvantis-Version': '3.0', 'X-Tellvantis-Token': token};
    const answer = await service.fetch('http://service/members/option?name=notation&value=0', {
      method: 'POST',
      headers,
    });
    if (!answer.ok) throw new Error('The service has not taken the option.');
    return openList(browser, address, kept, '[data-testid=HomePage_tab]');
  };
  const ours = await open('ben');
  await ours.evaluate(() => tellvantis.push('ShowPagePage', {showId: 1}));
  const plain = await openList(
    browser,
    `${await at(bareSite)}/?page=${encodeURIComponent(picture)}`,
    {},
    POSTER,
  );

  // In turns, so that the machine is as busy for both.
  const times: Record<'ours' | 'plain', number[]> = {ours: [], plain: []};
  for (let run = 0; run <= RUNS; run++) {
    times.ours.push(await openPage(ours));
    times.plain.push(await openPage(plain));
  }
  // The first visit had to ask for the show.
  const opened = {ours: median(times.ours.slice(1)), plain: median(times.plain.slice(1))};
  const ticks = {ours: await tickIn(await open('ada'), LONG), plain: await tickIn(await open('ada'), SHORT)};
  await browser.close();
  return [
    {name: 'Show page, touch to title and buttons', unit: 'ms', ...opened},
    {name: 'Season of 1,000 episodes, a tick', unit: 'ms', ...ticks},
  ];
}

/** The median time until a tick shows on the season's page. */
async function tickIn(page: Page, showId: number): Promise<number> {
  await page.evaluate(showId => tellvantis.push('SeasonPagePage', {showId, currentSeason: 1}), showId);
  await page.locator(`${TICK}:visible`).nth(2).scrollIntoViewIfNeeded();
  await page.waitForTimeout(2500);
  return (await timeTicks(page, TICK, {times: 3, rest: 2000})).time;
}

async function openPage(page: Page): Promise<number> {
  const poster = page.locator(`${POSTER}:visible`).last();
  await poster.scrollIntoViewIfNeeded();
  await page.waitForTimeout(1500);
  const box = await poster.boundingBox();
  if (!box) throw new Error('The poster has gone.');
  const time = await touch(page, {x: box.x + 20, y: box.y + 20}, waitForPage, null);
  // Until the sections have come, so that the next visit finds all of them.
  await page.waitForTimeout(2500);
  await page.getByRole('button', {name: 'Back', exact: true}).last().click();
  return time;
}

/** Until title and buttons can be seen. What fades in is there from half its strength on. */
function waitForPage() {
  const isSeen = (element?: Element | null) => {
    let strength = element ? 1 : 0;
    for (let at = element; at; at = at.parentElement) strength *= Number(getComputedStyle(at).opacity);
    return strength >= 0.5;
  };
  const isThere = () => {
    const titles = [...document.querySelectorAll('h1, [role=heading]')];
    const buttons = [...document.querySelectorAll('[aria-label=Add], [aria-label=Options]')];
    return isSeen(titles.find(title => title.textContent === 'Saltmarsh Creek')) && isSeen(buttons.at(-1));
  };
  const result = new Promise<number>((resolve, reject) => {
    setTimeout(() => reject(new Error('No page came.')), 10_000);
    const touch = ({timeStamp}: Event) => {
      const wait = () => (isThere() ? resolve(performance.now() - timeStamp) : requestAnimationFrame(wait));
      requestAnimationFrame(wait);
    };
    document.addEventListener('touchstart', touch, {once: true, capture: true});
  });
  return {result};
}
