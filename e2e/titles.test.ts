import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {button} from './touches';

test.use({accounts: ['ada']});

/** "The Tidewater Ledger", which the member is in the middle of. */
const SHOW = 1;
const MOVIE = 'The Snow Leopard’s Accountant';

/** The member is asked what they think of it. */
async function closeReview(page: Page) {
  await expect(page.getByRole('heading', {name: 'Add a review'})).toBeVisible();
  await button(page, 'Close').click();
}

test('an episode stays covered until the member wants to know, and is then marked', async ({
  page,
  open,
  show,
}) => {
  await open();
  await show('FilterPreferencesPage');
  await page.getByRole('switch', {name: 'Disable anti-spoiler tags on episodes pages'}).click();
  await show('ShowPagePage', {showId: SHOW});
  await button(page, /^Next episode/).click();

  const synopsis = page.getByText(/^Writers?/);
  await expect(page.getByText('You have not seen this episode yet.')).toBeVisible();
  await expect(synopsis).toBeHidden();
  await button(page, 'Display all content?').click();
  await expect(synopsis).toBeVisible();

  await button(page, 'I watched this episode').click();
  await closeReview(page);
  await expect(button(page, 'I watched this episode')).toHaveAttribute('aria-selected', 'true');
  // The way back leads where one came from.
  await button(page, 'The Tidewater Ledger').click();
  await expect(page.getByRole('tab', {name: 'Seasons'})).toBeVisible();
});

test('a movie goes on the list, is seen, and shows so when the service fails afterwards', {
  tag: '@road',
}, async ({page, open, show, setRules}) => {
  await open();
  await show('MoviePagePage', {movieId: 439});
  await button(page, 'To watch').click();
  await expect(button(page, 'Favorite')).toBeVisible();
  await button(page, 'I watched this movie').click();
  await closeReview(page);
  await expect(button(page, 'I watched this movie')).toHaveAttribute('aria-selected', 'true');
  await setRules([{path: 'movies/movie', status: 400, body: {errors: [{code: 1, text: 'No.'}]}}]);
  await button(page, 'I watched this movie').click();
  await expect(button(page, 'I watched this movie')).toHaveAttribute('aria-selected', 'true');
});

test('from a movie to somebody in it, to another title, and back', {tag: '@road'}, async ({
  page,
  open,
  show,
}) => {
  await open();
  await show('MoviePagePage', {movieId: 439, title: MOVIE});
  await page.getByRole('tab', {name: 'Actors'}).click();
  const actor = page
    .getByRole('heading', {name: /^Actors/})
    .locator('xpath=../../..')
    .getByRole('button');
  await actor.last().click();
  await expect(page.getByText(/years old/)).toBeVisible();
  await page.getByRole('button', {name: 'Back'}).last().click();
  await expect(page.getByRole('heading', {name: MOVIE}).first()).toBeVisible();
});

test('a link from outside opens an episode', async ({page, open}) => {
  await open({link: 'tellvantis://episode/the-tidewater-ledger/S01E05'});
  await expect(page.getByRole('heading', {name: 'The Sound of One Shoe'}).first()).toBeVisible();
});

test('a double tap opens a page once', async ({page, open, show}) => {
  await open();
  await show('HomeDiscoverTrendingPage');
  const poster = button(page, 'Die Uhrmacherin');
  await poster.scrollIntoViewIfNeeded();
  // A second `tap()` would wait until the poster is there again.
  const {x = 0, y = 0} = (await poster.boundingBox()) ?? {};
  const tap = () => page.touchscreen.tap(x + 20, y + 20);
  await Promise.all([tap(), tap()]);
  await expect(page.getByRole('tab', {name: 'Seasons'}).last()).toBeVisible();
  await button(page, 'Back').click();
  await expect(poster).toBeVisible();
});
