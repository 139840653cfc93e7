/*
 * Walks through the first run from the welcome to the tabs, as a new member, with another
 * company's account, with a history from elsewhere and beside an existing account. The way is cut
 * into `start`, `pick`, `join` and `introduce`, which are called in this order and each rely on
 * the page where the one before ended. `pick` and `introduce` take a function that they call at
 * their resting points; the first test reloads the page there. What reached the service is
 * compared at the end, from `asked`.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {field, press} from './touches';

/**
 * A page beneath may have a heading of the same name, so the last one in the document is taken.
 */
const seeTitle = (page: Page, name: string) => expect(page.getByRole('heading', {name}).last()).toBeVisible();

/** The welcome opens over every tab but the first. */
async function start(page: Page) {
  await page.getByRole('tab', {name: 'Calendar'}).click();
  await page.getByRole('button', {name: 'GET GOING', exact: true}).click();
}

/** From the first page to the one that asks for an account. `after` is run wherever the app may be closed. */
async function pick(page: Page, after = async () => {}) {
  await press(page, 'Add my shows manually');
  await page.getByTestId('show_0').click();
  await press(page, 'Next');
  await seeTitle(page, 'Mark your progress');
  // `after` runs here, once in each round of the loop and once at the end, four times in all. The
  // app has to be on the same page again afterwards, since the next press is meant for it.
  await after();
  await press(page, 'Next');
  // Both rounds take the same steps, but with other titles and posters. Each picks one movie,
  // which makes the two requests for movies that the first test counts.
  for (const [title, poster] of [
    ['Add movies', 'movieSeen_0'],
    ['Add your wishlist', 'movieNotSeen_0:1'],
  ] as const) {
    await seeTitle(page, title);
    await after();
    await press(page, 'Next');
    await page.getByTestId(poster).click();
    await press(page, 'Next');
  }
  await seeTitle(page, 'Before completing…');
  await after();
}

/** The second page of the registration. */
async function join(page: Page) {
  // The button has the same name before and after the boxes. The first press leads to them, and
  // the second sends the registration with all three ticked.
  await press(page, 'JOIN TELLVANTIS');
  for (const name of [/terms/, /cookies/, /personal data/]) await page.getByRole('checkbox', {name}).click();
  await press(page, 'JOIN TELLVANTIS');
}

/** From the first page for members to the last. */
async function introduce(page: Page, after = async () => {}) {
  await seeTitle(page, 'Personal data');
  await after();
  await press(page, 'Next');
  await page.getByRole('checkbox').first().click();
  await press(page, 'Next');
  // Eight digits without separators, with the day before the month.
  await field(page, 'Your birth date').fill('14071990');
  await press(page, 'Next');
  await seeTitle(page, 'Add friends');
  await after();
  await press(page, 'Next');
  await press(page, 'Search for a friend');
  // Two letters are enough to find Ben, the one friend that is added here.
  await field(page, 'Search for a friend').fill('be');
  await page.getByRole('checkbox', {name: 'ben'}).click();
  await press(page, 'Back');
  await press(page, 'Next');
  await seeTitle(page, 'Enable notifications');
  await after();
  await press(page, 'Next');
  await seeTitle(page, 'Congratulations!');
  await after();
}

const expectTabs = (page: Page) =>
  expect(page.getByRole('tab', {name: /^Home/})).toBeVisible({timeout: 30_000});

test('a visitor becomes a member, though the app is closed at every step', {tag: '@road'}, async ({
  page,
  open,
  asked,
}) => {
  test.slow();
  // `void` drops the response that `reload` gives, so that the function fits the type of `after`.
  const restart = async () => void (await page.reload());
  await open();
  await start(page);
  await pick(page, restart);
  // Going back after four reloads shows whether what was picked is still ticked.
  await press(page, 'Back');
  await expect(page.getByRole('checkbox', {checked: true}).last()).toBeVisible();
  await press(page, 'Next');

  await press(page, 'Create an account');
  await field(page, 'Username').fill('ada');
  await field(page, 'Password').fill('Popcorn!24');
  await field(page, 'Email address').fill('zoe@example.com');
  await join(page);
  await expect(page.getByRole('dialog')).toContainText('Username not available');
  await press(page, 'OK');
  // Only the name is filled in again; the password and the address have to have stayed.
  await field(page, 'Username').fill('zoe');
  await join(page);
  await introduce(page, restart);

  // Finishing without a connection has to leave the member on this page, where the same press
  // works once there is one.
  await page.evaluate(() => tellvantis.goOffline());
  await press(page, 'Finish');
  await expect(page.getByRole('dialog')).toContainText('Internet');
  await press(page, 'OK');
  await page.evaluate(() => tellvantis.goOnline());
  await press(page, 'Finish');
  await expectTabs(page);

  const told = (await asked()).filter(({method}) => method === 'POST').map(({path}) => path);
  // The order of the requests is left open. The exact counts below matter more: two movies and one
  // friend, so neither the reloads nor the second Finish sent anything twice.
  expect(told).toEqual(expect.arrayContaining(['shows/show', 'platforms/service', 'members/sociodemo']));
  expect(told.filter(path => path === 'movies/movie')).toHaveLength(2);
  expect(told.filter(path => path === 'friends/friend')).toHaveLength(1);
});

for (const company of ['Facebook', 'Apple']) {
  test(`whoever is new with ${company} only needs a name`, async ({page, open, show}) => {
    await open();
    await start(page);
    // The first page has to be there before the registration is opened over it.
    await page.getByRole('button', {name: 'Add my shows manually'}).waitFor();
    await show('WelcomeRegisterPage');
    await press(page, `Sign in with ${company}`);
    await field(page, 'Username').fill('camille');
    await join(page);
    await seeTitle(page, 'Personal data');
  });
}

test('a history from elsewhere comes with the new account', async ({page, open, asked}) => {
  await open();
  await start(page);
  await press(page, 'I have an account elsewhere');
  await press(page, 'TV Time');
  await field(page, 'Username (TV Time)').fill('twins');
  await press(page, 'CONFIRM');
  await page.getByRole('radio', {name: 'twins_2'}).click();
  await press(page, 'CONFIRM');
  await field(page, 'Username').fill('zoe');
  await field(page, 'Password').fill('Popcorn!24');
  await field(page, 'Email address').fill('zoe@example.com');
  await join(page);
  await seeTitle(page, 'Personal data');
  // The typed name leads to a choice, and the id sent has to be that of `twins_2`. The comparison
  // also fails if there is more than one such request.
  const links = (await asked()).filter(({method, path}) => method === 'POST' && path === 'sync/tvtime');
  expect(links).toMatchObject([{body: {user_id: 7051}}]);
});

test.describe('with an account on the phone', () => {
  test.use({accounts: ['ben']});

  test('another one can be added, with what was picked for it', async ({page, open, show, asked}) => {
    test.slow();
    await open();
    // With an account the welcome doesn't come by itself, so it is opened here, and `start` is not
    // used.
    await show('WelcomePage', {modal: true});
    await page.getByRole('button', {name: 'GET GOING', exact: true}).click();
    await pick(page);
    // The token decides who signs in, so it has to be set before the button is pressed.
    await page.evaluate(() => (tellvantis.facebookToken = 'fb-ada'));
    await press(page, 'Sign in with Facebook');
    await introduce(page);
    await press(page, 'Finish');
    await expectTabs(page);
    expect((await asked()).map(({path}) => path)).toContain('shows/show');
    // Both accounts have to be stored, the new one after the old. A third would fail the
    // comparison too.
    const accounts = await page.evaluate(() => localStorage.getItem('secure/@TL_ACCOUNTS'));
    expect(Object.values(JSON.parse(accounts ?? ''))).toMatchObject([{login: 'ben'}, {login: 'ada'}]);
  });
});
