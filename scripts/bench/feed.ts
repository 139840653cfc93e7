/*
 * Scrolls a feed that holds every kind of event in the app and in a bare page, and compares the
 * time of a frame and the share of frames with a gap. The events come from the service itself, one
 * request per kind, and are then given back to it as a single answer for the feed. So the order
 * matters: fetch, set the rules, and only then open the app. Both pages are read to their end
 * before either is timed, and `watch` leaves its counts on the page's global object, where a
 * second call into the page picks them up.
 */
import type {Page} from '@playwright/test';
import type {EventType, TimelineEvent} from '#/sdk/timelines/types';
import {listen} from '#/service/listen';
import {tokenOf} from '#/service/world/members';
import type {Figure} from '../bench';
import {keptAccounts} from '../lib/accounts';
import {exportBoth} from '../lib/build';
import {launchChromium} from '../lib/chromium';
import {openList, readToEnd, timeFrames} from '../lib/scrolling';
import {serveSite} from '../lib/site';

const EVENT = '[data-testid^=Event_]';

const kinds: EventType[] = [
  'markas',
  'add_serie',
  'film_add',
  'badge',
  'friend_add',
  'archive',
  'unarchive',
  'del_serie',
  'season_watched',
  'comment',
];
/** There are fewer of some, which makes 300 together. */
const OF_EACH = 44;

/** How smoothly 300 events of every kind scroll from their end to their top, and how often a place stays empty. */
export async function measure(): Promise<Figure[]> {
  const [site, bareSite] = await exportBoth(['web']);
  const service = await listen();
  // Asks as a member, with the headers that go with every request here.
  const ask = async (path: string) => {
    const headers = {
      'X-Tellvantis-Key': 'key',
      'X-Tellvantis-Version': '3.0',
      'X-Tellvantis-Token': tokenOf('ada'),
    };
    return (await service.fetch(`http://service/${path}`, {headers})).json();
  };
  const answers = await Promise.all(kinds.map(type => ask(`timeline/feed?types=${type}&nbpp=${OF_EACH}`)));
  const events: TimelineEvent[] = answers.flatMap(answer => answer.events);
  // The answers come grouped by kind. Sorting by id, highest first, mixes the kinds into one list.
  events.sort((one, other) => other.id - one.id);
  // All in the first page, since no member did so much of everything.
  const path = 'timeline/feed';
  const rules = [
    {path, body: {events}, times: 1},
    {path, body: {events: []}},
  ];
  // Not before the events were fetched, because these rules cover the very path they came from.
  // The second rule ends the list with an empty page.
  await service.fetch('http://service/__control/rules', {method: 'POST', body: JSON.stringify(rules)});

  const settings = JSON.stringify({profile: {FILTER_TAB_ORDER: 'FILTER_TAB_FEED'}});
  const kept = {...(await keptAccounts(service.fetch, ['ada'])), 'app/@TL_FILTER': settings};
  const at = async (folder: string) => `http://localhost:${await serveSite(folder, 0)}`;
  const browser = await launchChromium();
  const ours = await openList(browser, `${await at(site)}/?phone=ios&service=${service.port}`, kept, EVENT);
  // The address has a `?` and a `&` of its own, so it is encoded to stay one parameter.
  const pictures = encodeURIComponent(`http://localhost:${service.port}/pictures/shows?width=717&height=336`);
  const plain = await openList(browser, `${await at(bareSite)}/?events=${pictures}`, {}, EVENT);

  // Both scroll the same distance, which is the shorter one.
  const way = Math.min(await readToEnd(ours, EVENT), await readToEnd(plain, EVENT));
  const seen = {ours: await watch(ours, way), plain: await watch(plain, way)};
  await browser.close();
  return [
    {
      name: `${events.length} events, a frame of scrolling`,
      unit: 'ms',
      ours: seen.ours.frame,
      plain: seen.plain.frame,
    },
    {
      name: `${events.length} events, one missing`,
      unit: '%',
      ours: seen.ours.blanks,
      plain: seen.plain.blanks,
    },
  ];
}

/** The mean time between frames, and in how many of them a part of the window was empty. */
async function watch(page: Page, way: number) {
  // The function runs in the page and can't see this module's constants, so the selector goes in
  // as an argument.
  await page.evaluate(event => {
    const seen = {frames: 0, blanks: 0};
    Object.assign(globalThis, {seen});
    const hasEvent = (y: number) =>
      document.elementFromPoint(195, y)?.closest(`${event}, [role=button]`) != null;
    // The points are further apart than the gap between two events.
    const isEmpty = () => [300, 600].some(y => !hasEvent(y) && !hasEvent(y + 30));
    // A frame counts once, even if both heights are empty. At 300 it takes a miss at 300 and at
    // 330, so a mere gap between events doesn't count.
    const look = () => {
      seen.frames++;
      if (isEmpty()) seen.blanks++;
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, EVENT);
  const frame = await timeFrames(page, EVENT, way);
  const {frames, blanks} = await page.evaluate(
    () => (globalThis as unknown as {seen: {frames: number; blanks: number}}).seen,
  );
  // In percent: 3 empty frames out of 240 give 1.25.
  return {frame, blanks: (100 * blanks) / frames};
}
