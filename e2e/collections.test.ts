/*
 * Opens the lists and statistics of members and checks what is kept when a page is closed, left
 * half read or loaded again. `setRules` slows down or fails the service at a chosen moment, so
 * that what appears afterwards can be told from a fresh answer. `asked` gives the requests made so
 * far, which shows whether something was read twice. The rules have to be set before the step
 * whose requests they are meant for.
 */
import {expect, test} from './test';

test.use({accounts: ['ada']});

/**
 * Ada is signed in, so her id opens the member's own pages and Ben's those of somebody else.
 */
const ada = 101;
const ben = 102;

test('what is filtered shows as soon as the page is closed, and the whole list at once the next time', async ({
  page,
  open,
  show,
  setRules,
}) => {
  await open();
  await show('MemberWrapperPage', {mediaType: 'all', type: 'shows', userId: ada});
  const list = page.getByTestId('ShowsListView');
  // The search stays within the list, because the switches of the filters carry the same words.
  const heading = (name: RegExp) => list.getByRole('heading', {name});
  await expect(heading(/^Shows in progress/)).toBeVisible();

  await page.getByRole('button', {name: 'Filters', exact: true}).click();
  for (const section of ['Shows in progress', 'Shows up-to-date', 'Shows watched entirely']) {
    await page.getByRole('switch', {name: section}).click();
  }
  await page.getByRole('button', {name: 'Close'}).last().click();
  await expect(heading(/^Shows to watch not started yet/)).toBeVisible();
  await expect(heading(/^Shows in progress/)).toBeHidden();
  await expect(page.getByText(/completed shows to rate/)).toBeVisible();

  // It is read again behind what is shown.
  await setRules([{path: 'shows/member', delay: 60_000}]);
  await page.getByRole('button', {name: 'Back'}).last().click();
  await expect(list).toBeHidden();
  await show('MemberWrapperPage', {mediaType: 'all', type: 'shows', userId: ada});
  await expect(heading(/^Shows to watch not started yet/)).toBeVisible();
});

test("another member's list that was left half read goes on there", async ({
  page,
  open,
  show,
  setRules,
  asked,
}) => {
  await open();
  // Two seconds for each answer leave time to close the page after the first shows are there and
  // before the rest is read.
  await setRules([{path: 'shows/member', delay: 2000}]);
  // Turns each request for Ben's list into its status and offset, such as `completed 0`. The id is
  // compared as text, since that is how it stands in a query.
  const pages = async () =>
    (await asked())
      .filter(({path, query}) => path === 'shows/member' && query.id === `${ben}`)
      .map(({query}) => `${query.status} ${query.offset}`);
  await show('MemberWrapperPage', {mediaType: 'all', type: 'shows', userId: ben});
  await expect(page.getByTestId('show_item_1')).toBeVisible();
  await page.getByRole('button', {name: 'Back'}).last().click();
  await setRules([]);
  await show('MemberWrapperPage', {mediaType: 'all', type: 'shows', userId: ben});
  // The later section has to be asked for before the first is counted. One `current 0` then covers
  // both visits: the second one went on without beginning again.
  await expect.poll(pages).toContain('completed 0');
  expect((await pages()).filter(each => each === 'current 0')).toHaveLength(1);
});

test('the statistics go through the years, and a year that fails is not forgotten', {tag: '@road'}, async ({
  page,
  open,
  show,
  setRules,
}) => {
  await open();
  await show('MemberWrapperPage', {mediaType: 'stats', userId: ada});
  await expect(page.getByRole('img', {name: /^watched episodes\. .*March 2026: \d/})).toBeVisible();
  await expect(page.getByRole('heading', {name: 'In 2025'})).toBeAttached();
  // The year was read once without trouble. After the reload its request fails, so the heading has
  // to come from what was stored before.
  await setRules([{path: 'members/year', status: 500}]);
  await page.reload();
  await show('MemberWrapperPage', {mediaType: 'stats', userId: ada});
  await expect(page.getByRole('heading', {name: 'In 2025'})).toBeAttached();
});
