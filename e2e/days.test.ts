/*
 * Follows one member through the list of episodes, a show's comments, the feed and the profile,
 * and compares the numbers and texts that these show. Each count is read from the screen and
 * carried on into the next check, so no total is fixed here. The steps build on each other:
 * `before` is read ahead of the tick, and `left` after the time has moved on.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';

test.use({accounts: ['ben']});

const button = (page: Page, name: RegExp) => page.getByRole('button', {name}).first();
const heading = (page: Page) => page.getByText(/\d+ episodes to watch/);
/**
 * `parseInt` stops at the first character that is no digit: `12 episodes to watch` gives 12.
 * Without a text it gives NaN, which equals no count.
 */
const count = async (page: Page) => Number.parseInt((await heading(page).textContent()) ?? '', 10);

test('what a member did, and what came out since, is the same in all places', async ({
  page,
  open,
  show,
  waitUntil,
}) => {
  await open();
  await page.getByTestId('EpisodesListPage_tab').click();
  const before = await count(page);
  await page.getByRole('checkbox').first().click();
  await expect(heading(page)).toHaveText(`${before - 1} episodes to watch`);
  await show('ShowWrapperPage', {id: 1, wrapperType: 'show', mediaType: 'comments', title: 'Comments'});
  await page.getByRole('textbox', {name: 'Add a comment…'}).fill('What a harbour!');
  await button(page, /^Send$/).click();
  await expect(page.getByText('What a harbour!')).toBeVisible();

  await page.getByTestId('FeedPage_tab').click();
  // What is still on its way would have taken a week.
  await expect(page.getByTestId(/^Event_/).first()).toBeVisible();
  await waitUntil('2026-03-19T22:00:00Z');
  await page.getByTestId('EpisodesListPage_tab').click();
  // With 12 at first, the tick leaves 11, and what came out up to the new time has to bring at
  // least 12. The list is polled, as it is not new at once.
  await expect.poll(() => count(page)).toBeGreaterThan(before - 1);
  const left = await count(page);

  await page.getByTestId('ProfilePage_tab').click();
  // The anchors keep 12 from being found in 112.
  await expect(button(page, new RegExp(`^${left} episodes to watch$`, 'i'))).toBeVisible();
  // The first word of the label is the number as it is written, with its commas: `1,234 episodes`
  // gives `1,234`. It is sought again in that form and not as a number.
  const [seen] = (await button(page, /^[\d,]+ episodes$/).getAttribute('aria-label'))?.split(' ') ?? [];
  await expect(button(page, new RegExp(`^${seen} Episodes seen`))).toBeVisible();
  await expect(button(page, new RegExp(`^${left} Episodes remaining`))).toBeAttached();
  await expect(page.getByText('What a harbour!').last()).toBeAttached();
});
