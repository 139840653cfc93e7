/*
 * Opens the home page and checks its blocks: how they fill, fail, change together and become new
 * after an absence. Most tests go down with `findBlock` first, since a block further below shows
 * that the home has been filled. Rules for the service are set before `open` when the first load
 * is meant, and after it when a later one is. Ben is signed in unless a group names somebody else.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {scrollTo} from './touches';

test.use({accounts: ['ben']});

/**
 * The whole name has to match, in the same case.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true});

/** Goes down to a block. */
const findBlock = (page: Page, name: string) => scrollTo(page.getByTestId('HomeView'), heading(page, name));

test('a home that was opened without a connection fills when there is one, and can be read the next time', async ({
  page,
  open,
}) => {
  test.slow(); // The app starts twice.
  // The script runs before those of the page at each load, so the app also believes itself offline
  // after the reload. The article then has to be readable from what was kept.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', {get: () => false}));
  await open();
  await expect(page.getByRole('button', {name: 'Retry'})).toBeVisible();
  await page.evaluate(() => tellvantis.goOnline());
  const article = page.getByTestId('HomeView').getByRole('link').first();
  await expect(article).toBeVisible();
  // Noted now, because the same article has to be found again after the reload.
  const title = (await article.getAttribute('aria-label')) ?? '';

  await page.evaluate(() => tellvantis.leave());
  await page.reload();
  // The most read articles may have it too.
  await page.getByRole('link', {name: title}).first().click();
  // Its own, and those of its text
  await expect(page.getByTestId('HomeWPPostView').getByRole('heading').nth(1)).toBeVisible();
});

test('a block that fails stays away, and the others stand', async ({page, open, setRules}) => {
  await setRules([{path: 'home/top', status: 500}]);
  await open();
  // The missing podium says something only once the home is filled: on an empty page its count
  // would be 0 as well.
  await findBlock(page, 'WHAT TO WATCH');
  await expect(heading(page, 'NEWS')).toHaveCount(1);
  await expect(heading(page, 'THIS WEEK’S PODIUM')).toHaveCount(0);
});

test('a show that is followed from one block is followed in all of them', {tag: '@road'}, async ({
  page,
  open,
  asked,
}) => {
  await open();
  const block = await findBlock(page, 'BECAUSE YOU LIKED IT');
  // Takes the first button for adding that comes after the heading in the document. The name is
  // what follows the prefix: `Add: Ledger` gives `Ledger`.
  const add = block.locator('xpath=following::*[starts-with(@aria-label, "Add: ")]').first();
  const name = (await add.getAttribute('aria-label'))?.slice('Add: '.length) ?? '';
  await add.click();
  await expect(page.getByRole('button', {name: `Added: ${name}`}).first()).toBeVisible();
  // A show may stand in several blocks, so no button to add it may be left anywhere. `Added: `
  // doesn't match here, as `Add: ` is not part of it.
  await expect(page.getByRole('button', {name: `Add: ${name}`})).toHaveCount(0);
  const sent = async () =>
    (await asked()).filter(({method, path}) => method === 'POST' && path === 'shows/show');
  await expect.poll(sent).toHaveLength(1);
});

test('after a minute away it begins at its top and is new, but not after some seconds', async ({
  page,
  open,
  setRules,
}) => {
  await open();
  await findBlock(page, 'WHAT TO WATCH');
  const search = page.getByRole('button', {name: /^Search TV shows/});
  // The home is already there, so these blocks can appear only when it is read again.
  await setRules([
    {path: 'home/blocks', body: {blocks: [{type: 'meta', endpoint: 'popular', title: 'Only today'}]}},
  ]);
  const beAway = async (time: string) => {
    await page.evaluate(() => tellvantis.leave());
    await page.clock.fastForward(time);
    await page.evaluate(() => tellvantis.comeBack());
  };
  // Fifty seconds: the old blocks still stand, though the service would already give others. After
  // the hour below they are replaced.
  await beAway('00:50');
  await expect(search).toBeInViewport();
  await expect(heading(page, 'NEWS')).toBeVisible();
  await beAway('01:00:00');
  await expect(heading(page, 'ONLY TODAY')).toBeVisible();
  await expect(heading(page, 'NEWS')).toHaveCount(0);
});

test.describe('in French', () => {
  test.use({accounts: ['lea'], locale: 'fr-FR'});

  test('editors begin it, and the radio lies ready', async ({page, open}) => {
    await open();
    await expect(heading(page, 'Articles à la une')).toBeVisible();
    await expect(page.getByText('EN DIRECT')).toBeVisible();
    // A button to pause would mean that the radio is already playing.
    await expect(page.getByRole('button', {name: 'Pause'})).toHaveCount(0);
  });
});

test.describe('in Polish', () => {
  // Changes the language alone; Ben stays signed in from the top.
  test.use({locale: 'pl-PL'});

  test('it speaks Polish, and the blog English', async ({page, open, asked}) => {
    await open();
    await expect(page.getByRole('button', {name: /^Popularne seriale & filmy/})).toBeAttached();
    // Until the blocks are asked for there is no request to read, and the result is undefined.
    // That is why it is polled.
    const locale = async () => (await asked()).find(({path}) => path === 'home/blocks')?.query.locale;
    await expect.poll(locale).toBe('en');
  });
});
