import type {Page} from '@playwright/test';
import type {RouteName} from '#/app/services/routes';
import {expect, test} from './test';

/** The texts that something late has moved, and how far: what somebody who reads would lose from sight. */
const moved = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as {moved: string[]}).moved.splice(0));

interface Shift extends PerformanceEntry {
  sources: {node?: Node; previousRect: DOMRect; currentRect: DOMRect}[];
}

/** The service is slow, so that everything comes one after another. */
const slowly = {path: '*', delay: 500};
/** Without a request for so long, in milliseconds, nothing more is to come. */
const QUIET = 1500;

let askedAt = 0;
const settle = () => expect.poll(() => Date.now() - askedAt).toBeGreaterThan(QUIET);

test.use({accounts: ['ben']});

test.beforeEach(async ({page, open, setRules}) => {
  const remember = () => {
    askedAt = Date.now();
  };
  page.on('request', remember);
  page.on('requestfinished', remember);
  await page.addInitScript(() => {
    const texts: string[] = [];
    Object.assign(globalThis, {moved: texts});
    new PerformanceObserver(list => {
      for (const {sources} of list.getEntries() as Shift[]) {
        for (const {node, previousRect, currentRect} of sources) {
          const way = Math.round(currentRect.y - previousRect.y);
          const text = node?.textContent?.slice(0, 40);
          const isSeen = previousRect.height > 0 && currentRect.height > 0;
          if (text && isSeen && Math.abs(way) > 10) texts.push(`${text}: ${way}`);
        }
      }
    }).observe({type: 'layout-shift'});
  });
  await open();
  await setRules([slowly]);
  await expect(page.getByRole('tab').first()).toBeVisible();
});

for (const tab of ['EpisodesListPage', 'FeedPage', 'ProfilePage']) {
  test(`nothing that is read moves when the rest of ${tab} comes`, async ({page}) => {
    await page.getByTestId(`${tab}_tab`).click();
    await settle();
    expect(await moved(page)).toEqual([]);
  });
}

for (const [route, params] of [
  ['MemberWrapperPage', {userId: 102, mediaType: 'all', type: 'shows'}],
  ['FilterSearchPage', undefined],
  ['MoviePagePage', {movieId: 1}],
  ['EpisodePagePage', {id: 10_011}],
  ['NotificationsPage', undefined],
] as [RouteName, never][]) {
  test(`nothing that is read moves when the rest of ${route} comes`, async ({page, show}) => {
    await settle();
    await moved(page);
    await show(route, params);
    await settle();
    expect(await moved(page)).toEqual([]);
  });
}

test('nothing that is read moves on the page of a show that a friend’s page has brought', async ({
  page,
  show,
  setRules,
}) => {
  await show('MemberPage', {userId: 101});
  await settle();
  await setRules([{path: 'shows/display', delay: 3000}, slowly]);
  const answer = page.waitForResponse(/shows\/display/);
  await show('ShowPagePage', {showId: 37});
  await expect(page.getByRole('tab', {name: 'Seasons'})).toBeVisible();
  await moved(page);
  await answer;
  await settle();
  expect(await moved(page)).toEqual([]);
});
