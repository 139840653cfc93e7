/*
 * Opens the page of one show as a member who doesn't follow it and checks following, refusal,
 * loading and recovery. Each test starts the app, sets rules for the service if it needs them, and
 * then enters through `visit`. Results are read from the page and, where the number or order of
 * requests matters, from the `asked` record.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';

test.use({accounts: ['ben']});

/** "Second Breakfast Club", which the member doesn't follow yet. */
const SHOW = 3;

/**
 * Waits for the tab bar first, so that the app is running and can take the `push` that the test
 * hook sends.
 */
async function visit(page: Page, showId: number) {
  await expect(page.getByTestId('HomePage_tab')).toBeVisible();
  await page.evaluate(id => tellvantis.push('ShowPagePage', {showId: id}), showId);
}
const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});

test('a member follows a show, ticks a season, and sees the other pages of the show agree', {
  tag: '@road',
}, async ({page, open, asked}) => {
  await open();
  await visit(page, SHOW);
  // The dot accepts whatever character separates the word from the number, such as a non-breaking
  // space.
  const tick = page.getByRole('checkbox', {name: /Season.1/});
  await expect(tab(page, 'Similar Shows')).toBeVisible();
  await expect(tick).toBeHidden();

  await page.getByRole('button', {name: 'Add', exact: true}).click();
  // The sheet that asks how far they are, in seasons or episodes.
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', {name: /^Season.1$/}).click();
  await expect(sheet.getByRole('checkbox', {name: /S01E01/})).toBeVisible();
  const close = page.getByRole('button', {name: 'Close', exact: true});
  await close.click();
  // The sheet has to be gone before the season is ticked, as the page behind it is out of reach
  // until then.
  await expect(close).toBeHidden();
  await tick.click();
  const question = page.getByRole('dialog', {name: 'How was it?'});
  await expect(question).toContainText('Season 1');
  // Dismisses the question without an answer. The tick must stay, so it can't depend on a rating.
  await page.keyboard.press('Escape');
  await expect(tick).toBeChecked();
  // The page goes on with the member.
  await expect(page.getByRole('button', {name: /^S02E01/})).toBeVisible();
  // Keeps the writes to shows and seasons in the order they were sent. The comparison is exact: a
  // second "shows/show", or the season before the show, would fail.
  const changes = async () =>
    (await asked())
      .filter(({method, path}) => method === 'POST' && /^(shows\/show|seasons)/.test(path))
      .map(({path}) => path);
  await expect.poll(changes).toEqual(['shows/show', 'seasons/watched']);
});

test('a show that the service refuses to add is not asked about any longer', async ({
  page,
  open,
  setRules,
}) => {
  await open();
  // The delay keeps the refusal back for two seconds, long enough to see the sheet open. An
  // immediate answer could close it before the check.
  await setRules([{path: 'shows/show', status: 400, delay: 2000}]);
  await visit(page, SHOW);
  await page.getByRole('button', {name: 'Add', exact: true}).click();
  const sheet = page.getByRole('dialog', {name: 'Mark your progress'});
  await expect(sheet).toBeVisible();
  await expect(page.getByText('Not saved. Please try again.')).toBeVisible();
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('button', {name: 'Add', exact: true})).toBeVisible();
});

test('a first visit asks for everything once', async ({page, open, asked}) => {
  await open();
  // A change that the home sends meanwhile has everything read again.
  await page.waitForLoadState('networkidle');
  await visit(page, SHOW);
  await expect(tab(page, 'Similar Shows')).toBeVisible();
  const paths = async () =>
    (await asked())
      .filter(({method, path, query}) => {
        return method === 'GET' && /^(shows|comments)\//.test(path) && query.id === `${SHOW}`;
      })
      .map(({path}) => path);
  // Waits for nine different paths, then compares the total. If one path had been asked for twice,
  // there would be ten requests for nine paths, and the next line would fail.
  await expect.poll(async () => new Set(await paths()).size).toBe(9);
  expect(await paths()).toHaveLength(9);

  await tab(page, 'Similar Shows').click();
  await expect(page.getByRole('heading', {name: /^Similar Shows/})).toBeInViewport();
  await expect(tab(page, 'Similar Shows')).toHaveAttribute('aria-selected', 'true');
});

test('a page whose service fails can be tried again', async ({page, open, setRules}) => {
  await open();
  await setRules([{path: 'shows/display', status: 500}]);
  await visit(page, SHOW);
  const again = page.getByRole('button', {name: 'Retry'});
  await expect(again).toBeVisible();
  // The rule above has no limit, so it must be removed before Retry can succeed.
  await setRules([]);
  await again.click();
  await expect(tab(page, 'Comments')).toBeVisible();
});
