/*
 * Drives the app's own way back and its deep links from outside, through the global `tellvantis`
 * that the page offers. `goBack` and `follow` run inside the browser, and what they did is then
 * read from roles and names on the screen. The order matters throughout: each step back is
 * followed by a check of what lies in front before the next one is taken. The tests under `a
 * member` start with an account, the last one without.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {press} from './touches';

const goBack = (page: Page) => page.evaluate(() => tellvantis.goBack());
/**
 * The callback runs in the browser, where the variables of this file don't exist, so the link goes
 * in as an argument.
 */
const follow = (page: Page, link: string) => page.evaluate(to => tellvantis.openLink(to), link);

test.use({platform: 'android'});

test.describe('a member', () => {
  test.use({accounts: ['ada']});

  test('closes what lies over a page before the page itself, and a link opens under nothing', async ({
    page,
    open,
    show,
  }) => {
    await open();
    await show('MoviePagePage', {movieId: 1});
    const movie = page.getByRole('heading', {name: 'The Lemon Grove Heist'});
    await expect(movie.first()).toBeVisible();
    const dialog = page.getByRole('dialog');
    // Each round ends with the dialog hidden. Otherwise the second link's check could be met by
    // the dialog of the first.
    for (const link of ['tellvantis://no-popcorn', 'tellvantis://badge/1']) {
      await follow(page, link);
      await expect(dialog).toBeVisible();
      await goBack(page);
      await expect(dialog).toBeHidden();
    }
    // The dialog is opened once more and left open, so that the next link meets one. That link has
    // to close it by itself, as nothing goes back in between.
    await follow(page, 'tellvantis://badge/1');
    await expect(dialog).toBeVisible();
    await follow(page, 'tellvantis://show?id=1&title=Ledger');
    await expect(dialog).toBeHidden();
    await expect(page.getByRole('heading', {name: 'The Tidewater Ledger'}).first()).toBeVisible();
    // One step leads from the show to the movie. A dialog that was still waiting in between would
    // take up this step.
    await goBack(page);
    await expect(movie.first()).toBeVisible();
  });

  test('loses nothing that is typed in the settings to a link, nor by going back', async ({
    page,
    open,
    show,
  }) => {
    await open();
    await show('AddressUpdatePage');
    const city = page.getByRole('textbox', {name: 'City'});
    await city.fill('Berlin');
    await follow(page, 'tellvantis://agenda');
    await expect(city).toHaveValue('Berlin');
    // The link has already chosen the tab beneath, but the settings stay until the member goes
    // back. The selected tab is therefore looked for after this step.
    await goBack(page);
    await expect(page.getByRole('tab', {name: 'Calendar', selected: true})).toBeVisible();
    // The page is opened anew and nothing was sent, so the city has to come from what the app
    // kept.
    await show('AddressUpdatePage');
    await expect(city).toHaveValue('Berlin');

    await goBack(page);
    await page.evaluate(() => tellvantis.goOffline());
    await follow(page, 'tellvantis://episode/the-tidewater-ledger/s02e05');
    await expect(page.getByRole('dialog')).toContainText('Internet');
  });

  test('gets to the first page of a tab by its second press', async ({page, open, show}) => {
    await open();
    await show('ShowPagePage', {showId: 1});
    const tab = page.getByRole('tab', {name: /^Home/});
    const heading = page.getByRole('heading', {name: 'The Tidewater Ledger'}).first();
    await expect(heading).toBeVisible();
    await tab.click();
    // This touch parts the two presses of the tab around it. The second press then counts as a
    // first one and leaves the show where it is; the third follows directly and goes to the first
    // page.
    await heading.click();
    await tab.click();
    await expect(heading).toBeVisible();
    await tab.click();
    await expect(heading).toBeHidden();
    await expect(page.getByRole('heading', {name: 'NEWS'})).toBeVisible();
  });
});

test('a visitor goes back through the questions of the quiz, and out of the first run', async ({
  page,
  open,
  show,
}) => {
  await open();
  await show('SearchListPage');
  await press(page, 'Want a recommendation?');
  await press(page, 'Do not sort by platforms');
  await expect(page.getByRole('progressbar', {name: '2 / 3'})).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('progressbar', {name: '1 / 3'})).toBeVisible();
  // The quiz goes back one question at a time: from 2 / 3 to 1 / 3, and from there to the button
  // that began it.
  await goBack(page);
  await expect(page.getByRole('button', {name: 'Want a recommendation?'})).toBeVisible();

  await show('WelcomePage', {modal: true});
  await press(page, 'GET GOING');
  // Going back before this page is there would act on the welcome instead.
  await page.getByRole('button', {name: 'Add my shows manually'}).waitFor();
  await goBack(page);
  await expect(page.getByRole('tab', {name: /^Home/})).toBeVisible();
});
