/*
 * Checks when notifications count as read and when a swiped one is deleted. The page asks the
 * service with auto_mark to mark them, and the tests look for that query in the log of requests.
 * Time is moved on by the page's clock, so what waits on a timer can be checked without waiting.
 */
import {expect, test} from './test';

test.use({accounts: ['ada']});

test('what is new stays in place while it is marked as read, and moves once one of it is opened', {
  tag: '@road',
}, async ({page, open, show, asked}) => {
  await open();
  await show('NotificationsPage');
  const fresh = page.getByRole('heading', {name: 'New'});
  await expect(fresh).toBeVisible();
  // The request has to be seen before the heading is looked at again, or the second check would
  // pass merely because nothing was marked yet.
  await expect.poll(async () => (await asked()).some(({query}) => query.auto_mark)).toBe(true);
  await expect(fresh).toBeVisible();

  await page.getByRole('button', {name: /^The Tidewater Ledger - Season 3/}).click();
  await page.getByRole('button', {name: 'Back'}).last().click();
  await expect(page.getByRole('heading', {name: 'Earlier'})).toBeVisible();
  await expect(fresh).toBeHidden();
});

test('they stay new below a page that lies over them', async ({page, open, show, asked}) => {
  await open();
  await show('NotificationsPage');
  await show('PollListPage');
  // Three seconds pass while another page lies on top. If covered time counted, the request could
  // show up in the log checked below.
  await page.clock.fastForward(3000);
  const isMarked = async () => (await asked()).some(({query}) => query.auto_mark);
  await show('ShowPagePage', {showId: 1});
  await expect(page.getByRole('heading', {name: 'The Tidewater Ledger'}).first()).toBeVisible();
  expect(await isMarked()).toBe(false);

  // By touches, the second could come too soon to count.
  for (const _ of ['the show', 'the polls']) await page.evaluate(() => tellvantis.goBack());
  await expect.poll(isMarked).toBe(true);
});

test('one that is swiped away is deleted when the page closes, and one that is let go stays', async ({
  page,
  open,
  show,
}) => {
  await open();
  await show('NotificationsPage');
  const friend = page.getByRole('button', {name: /^ben added you as a friend\./});
  async function pull(distance: number) {
    const box = await friend.boundingBox();
    if (!box) throw new Error('It is not there');
    // The pull starts 20 pixels inside the row's right edge, at half its height, and goes left.
    const [x, y] = [box.x + box.width - 20, box.y + box.height / 2];
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x - distance, y, {steps: 8});
    await page.mouse.up();
  }
  // The page slides in first.
  await expect(friend).toBeInViewport({ratio: 1});
  // 50 pixels are too few and the row comes back; 70, further down, are enough to delete it.
  await pull(50);
  await page.clock.fastForward(1000);
  await expect(friend).toBeInViewport();

  // It counts at once, also for those who leave while it still slides.
  const deleted = page.waitForRequest(request => request.method() === 'DELETE');
  // Both waits begin before the pull, as a request that is already over would be missed.
  const reloaded = page.waitForResponse(/members\/notifications/);
  await pull(70);
  await page.getByRole('button', {name: 'Back'}).click();
  await deleted;
  await reloaded;
  await show('NotificationsPage');
  // Another notification must be there first, so that the missing one is not just a list still
  // loading.
  await expect(page.getByRole('button', {name: /^You won the badge Night owl\./})).toBeVisible();
  await expect(friend).toBeHidden();
});
