/*
 * Times a frame of scrolling in our agenda and in the plain list of releases, and in ours also the
 * way to a touched day. Each list is read to its end before it is timed. For the way, `timeWay`
 * sets a watcher in the page and then taps, and `watchWay` follows the list frame by frame.
 */
import type {Page} from '@playwright/test';
import {listen} from '#/service/listen';
import {type Figure, median} from '../bench';
import {keptAccounts} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {listOf, openList, readToEnd, timeFrames} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const RELEASE = '[data-testid=AgendaList] [role=button]';
const PLAIN_ROW = '[role=button]';

/** A year of days with releases, from end to end, and the way to a day that was touched in the calendar. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  const at = async (folder: string) => `http://localhost:${await serveSite(folder, 0)}`;
  const browser = await launchChromium();

  const settings = JSON.stringify({profile: {FILTER_TAB_ORDER: 'FILTER_TAB_AGENDA'}});
  const kept = {...(await keptAccounts(service.fetch, ['ada'])), 'app/@TL_FILTER': settings};
  const ours = await openList(browser, `${await at(site)}/?phone=ios&service=${service.port}`, kept, RELEASE);
  // Encoded below, since the `&` in this address would otherwise end the parameter `releases`.
  const pictures = `http://localhost:${service.port}/pictures/shows?width=60&height=90`;
  const plain = await openList(
    browser,
    `${await at(bareSite)}/?releases=${encodeURIComponent(pictures)}`,
    {},
    PLAIN_ROW,
  );

  // What ours gives is used for both timings; the plain list is read to its end too, but its own
  // value is dropped.
  const year = await readToEnd(ours, RELEASE);
  await readToEnd(plain, PLAIN_ROW);
  const frames = {
    ours: await timeFrames(ours, RELEASE, year),
    plain: await timeFrames(plain, PLAIN_ROW, year),
  };
  const way = await timeWay(ours, year / 3);
  await browser.close();
  return [
    {name: 'Agenda, a frame of scrolling', unit: 'ms', ...frames},
    {name: 'Agenda, a touched day to its place', unit: 'ms', ...way},
  ];
}

const TRIES = 5;

/**
 * The median times from a touch on a day of the calendar until its releases stand at the top of the list for good, and
 * until the list has stopped.
 */
async function timeWay(page: Page, from: number): Promise<{ours: number; plain: number}> {
  const days = page.getByRole('button', {name: /^\w+, \w+ \d+, \d{4}$/});
  const list = await listOf(page, RELEASE);
  const times: {stands: number; stopped: number}[] = [];
  for (let run = 0; run < TRIES; run++) {
    // Some weeks on, so that the month has days further down. The calendar follows the list there.
    await list.evaluate((element, far) => {
      element.scrollTop = far;
    }, from);
    await page.waitForTimeout(1000);
    const day = days.last();
    const number = (await day.getAttribute('aria-label'))?.match(/ (\d+),/)?.[1] ?? '';
    // The watcher has to listen before the tap. Its promise comes wrapped in an object, as
    // Playwright would wait for a bare one here, before the tap that settles it.
    const watched = await list.evaluateHandle(watchWay, number);
    await day.tap();
    times.push(await watched.evaluate(({result}) => result));
  }
  // Both times are of our list: here `plain` is the time until it stops.
  return {ours: median(times.map(({stands}) => stands)), plain: median(times.map(({stopped}) => stopped))};
}

/**
 * Runs inside the page, so it can use nothing of this module but its arguments.
 */
function watchWay(list: HTMLElement, day: string) {
  const isThere = () => {
    const {x, y} = list.getBoundingClientRect();
    // Four points below each other, so that a gap at one of them doesn't hide the row.
    const places = [20, 40, 60, 80].map(below => document.elementFromPoint(x + 200, y + below));
    const row = places.map(element => element?.closest('[aria-label]')).find(Boolean);
    // The space before the number keeps day 3 from matching a label that ends in 13.
    return row?.getAttribute('aria-label')?.split(',')[0]?.endsWith(` ${day}`) ?? false;
  };
  const result = new Promise<{stands: number; stopped: number}>((resolve, reject) => {
    const watch = ({timeStamp}: Event) => {
      let before = list.scrollTop;
      let stopped = 0;
      let stands: number | null = null;
      const look = (now: number) => {
        if (list.scrollTop !== before) stopped = now;
        before = list.scrollTop;
        // Leaving the place clears the time, so only the last arrival counts. With a touch at
        // 1000, the day in place from 1250 and movement until 1400, the result is 250 and 400.
        if (!isThere()) stands = null;
        else stands ??= now;
        if (now < timeStamp + 3000) requestAnimationFrame(look);
        else if (stands === null || stopped === 0) reject(new Error(`The list hasn't gone to the ${day}.`));
        else resolve({stands: stands - timeStamp, stopped: stopped - timeStamp});
      };
      requestAnimationFrame(look);
    };
    document.addEventListener('touchstart', watch, {once: true, capture: true});
  });
  return {result};
}
