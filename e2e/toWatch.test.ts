import type {Page} from '@playwright/test';
import type {Asked} from '#/service/control';
import {expect, test} from './test';

test.use({accounts: ['ben']});

/** The ticks say whose they are: "I watched this episode: Ninety East S02E03". */
const ticks = (page: Page) => page.getByRole('checkbox');
const nameOf = async (page: Page, index: number) =>
  (await ticks(page).nth(index).getAttribute('aria-label')) ?? '';
/**
 * The tick of a show that has more episodes left than this one. The first row may lie below the banner that comes
 * without a connection.
 */
async function nameWithMoreToCome(page: Page) {
  const rows = page.getByRole('link', {name: /ep\. to watch/});
  const left = await rows.evaluateAll(shown => shown.map(row => row.ariaLabel));
  const index = left.findIndex((text, place) => place > 0 && !text?.endsWith(' 1 ep. to watch'));
  return nameOf(page, index);
}
/** On the page of the list's settings. */
async function choose(page: Page, ...choices: string[]) {
  await page.getByLabel('Filter my shows').click();
  for (const choice of choices) await page.getByText(choice).click();
  await page.getByTestId('EpisodesToSeeFiltersView').getByRole('button').first().click();
}
const heading = (page: Page) => page.getByText(/\d+ \w+ to watch/);
const count = async (page: Page) => Number.parseInt((await heading(page).textContent()) ?? '', 10);
const lists = (requests: Asked[]) => requests.filter(({path}) => path === 'episodes/list');

test.beforeEach(async ({page, open}) => {
  await open();
  await page.getByTestId('EpisodesListPage_tab').click();
  await expect(ticks(page).nth(3)).toBeVisible();
});

test('one touch marks an episode, and shows the next one', {tag: '@road'}, async ({page}) => {
  const before = await count(page);
  const watched = await nameWithMoreToCome(page);
  const show = watched.replace(/ S\d+E\d+$/, '');
  await page.getByLabel(watched).click();
  await expect(page.getByText('marked as watched')).toBeVisible();
  await expect(page.getByLabel(watched)).toBeHidden();
  await expect(page.getByLabel(show)).toBeVisible();
  await expect(heading(page)).toHaveText(`${before - 1} episodes to watch`);
});

test('who uses a screen reader finds the stars also later', async ({page}) => {
  await page.evaluate(() => {
    tellvantis.hasScreenReader = true;
  });
  await ticks(page).first().click();
  const star = page.getByRole('radio', {name: '4 / 5'});
  await expect(star).toBeVisible();
  await page.clock.runFor(10_000);
  await star.click();
  await page.clock.runFor(10_000);
  await expect(star).toBeHidden();
});

test('a member picks some episodes of several shows and marks them together', async ({page, asked}) => {
  const before = await count(page);
  await choose(page, '3 episodes per show', 'Alphabetical A-Z');
  await expect(page.getByRole('button', {name: 'Show more'}).first()).toBeVisible();
  const [last] = lists(await asked()).slice(-1);
  expect(last?.query).toMatchObject({limit: '3', order: 'alpha', page: '1'});

  await expect(page.getByRole('button', {name: 'Confirm'})).toBeHidden();
  await ticks(page).nth(0).click();
  await ticks(page).nth(1).click();
  await page.getByRole('button', {name: 'Confirm'}).click();
  await expect(heading(page)).toHaveText(`${before - 2} episodes to watch`);
  const marks = async () =>
    (await asked())
      .filter(({path}) => path === 'episodes/watched')
      .map(({query}) => query.id?.split(',').length);
  await expect.poll(marks).toEqual([2]);
});

test('new episodes are marked after a return to the app, until the tab is left', async ({page, asked}) => {
  await page.evaluate(() => tellvantis.leave());
  await page.clock.fastForward('01:00:00');
  await page.evaluate(() => tellvantis.comeBack());
  const since = async () => lists(await asked()).map(({query}) => query.since);
  const left = `${Date.parse('2026-03-12T18:00:00Z') / 1000}`.slice(0, 8);
  await expect.poll(async () => (await since()).at(-1)).toContain(left);
  await page.getByTestId('FeedPage_tab').click();
  await expect.poll(async () => (await since()).at(-1)).toBeUndefined();
  expect((await since()).filter(Boolean)).toHaveLength(1);
});

test('a mark made without a connection outlives the app, and is sent later', async ({page, asked}) => {
  const before = await count(page);
  await page.evaluate(() => tellvantis.goOffline());
  const watched = await nameWithMoreToCome(page);
  await page.getByLabel(watched).click();
  await expect(page.getByLabel(watched)).toBeHidden();

  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', {value: false}));
  await page.reload();
  await page.getByTestId('EpisodesListPage_tab').click();
  await expect(ticks(page).nth(3)).toBeVisible();
  await expect(page.getByLabel(watched)).toBeHidden();
  await expect(heading(page)).toHaveText(`${before - 1} episodes to watch`);
  const marks = async () => (await asked()).filter(({path}) => path === 'episodes/watched').length;
  expect(await marks()).toBe(0);

  const listed = lists(await asked()).length;
  await page.evaluate(() => tellvantis.goOnline());
  await expect.poll(marks).toBe(1);
  await expect.poll(async () => lists(await asked()).length).toBeGreaterThan(listed);
  await expect(page.getByLabel(watched)).toBeHidden();
});

test('no show is lost between the pages, and the member keeps the place', async ({page, asked}) => {
  await choose(page, 'Most episodes left');
  const first = await nameOf(page, 0);
  await ticks(page).first().click();
  await expect(page.getByLabel(first)).toBeHidden();

  const rows = page.getByRole('link', {name: /ep\. to watch/});
  const shown = async () => rows.evaluateAll(all => all.map(row => row.ariaLabel?.split(',')[0] ?? ''));
  const found = new Set<string>();
  await expect(async () => {
    // From row to row, since a slow machine doesn't draw all that a finger rushes past.
    await rows.last().scrollIntoViewIfNeeded();
    for (const show of await shown()) found.add(show);
    expect(found.size).toBe(45);
  }).toPass({intervals: [50]});

  const place = async () => (await rows.last().boundingBox())?.y;
  const [last, at] = [(await shown()).at(-1), await place()];
  const comeBack = () =>
    page.evaluate(() => {
      tellvantis.leave();
      tellvantis.comeBack();
    });
  await Promise.all([page.waitForResponse(/episodes.list.*page=3/), comeBack()]);
  await page.clock.runFor(2000);
  expect([(await shown()).at(-1), await place()]).toEqual([last, at]);

  // What is far away is only read again when the member comes near.
  await page.getByTestId('EpisodesListPage_tab').click();
  await expect(rows.first()).toBeInViewport();
  await page.clock.runFor(2000);
  const before = lists(await asked()).length;
  await Promise.all([page.waitForResponse(/episodes.list.*page=1/), comeBack()]);
  await page.clock.runFor(2000);
  const pages = lists(await asked()).slice(before);
  expect(pages.map(({query}) => query.page)).toEqual(['1']);
});

test('movies can be marked and removed, and load to the last page', async ({page, asked}) => {
  await page.getByRole('tab', {name: /^Movies/}).click();
  await expect(ticks(page).nth(5)).toBeVisible();
  const before = await count(page);
  const watched = await nameOf(page, 0);
  await page.getByLabel(watched).click();
  await expect(page.getByLabel(watched)).toBeHidden();
  await page.getByRole('button', {name: 'Options'}).nth(1).click();
  await page.getByText('Remove from my watchlist').click();
  await expect(heading(page)).toHaveText(`${before - 2} movies to watch`);

  const starts = async () =>
    (await asked()).filter(({path}) => path === 'movies/member').map(({query}) => Number(query.start));
  await expect(async () => {
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 3000);
    expect(await starts()).toEqual([0, 0, 15, 30]);
  }).toPass();
});
