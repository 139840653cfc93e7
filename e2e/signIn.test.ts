/*
 * Takes a visitor through the ways into an account: signing in after an error, signing in to add a
 * show, starting without an account, and asking for a new password. No account is set, so the app
 * starts signed out. `openLogin` leads from the home tab to the form, and `expectSignedIn`
 * confirms the result by using the tabs, which greet a visitor differently.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {field, press} from './touches';

/**
 * Has to start on the home tab of a visitor, where the welcome button is; the form is one step
 * behind it.
 */
async function openLogin(page: Page) {
  await press(page, /^A calendar for your TV shows/);
  await press(page, 'Already registered?');
}

/** The tabs of somebody who is signed in open pages, and no welcome. */
async function expectSignedIn(page: Page) {
  await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible();
  // Visitors get a welcome on this tab, so opening it tells more than the presence of the bar. The
  // helper counts on the rating question and would wait in vain for "Later" if it had been
  // answered before.
  await page.getByRole('tab', {name: 'To watch'}).click();
  // Whoever comes there for the first time is asked whether they want to rate.
  await press(page, 'Later');
  await expect(page.getByRole('tab', {name: 'To watch'})).toHaveAttribute('aria-selected', 'true');
}

test('a wrong password can be corrected', async ({page, open}) => {
  await open();
  await openLogin(page);
  await field(page, 'Username').fill('ben');
  await field(page, 'Password').fill('popcorn');
  // Submits with the keyboard, while the second attempt uses the button, so both ways are covered.
  await field(page, 'Password').press('Enter');
  await expect(page.getByRole('dialog')).toContainText('The username or password does not match');
  await press(page, 'Retry');

  await expect(field(page, 'Username')).toHaveValue('ben');
  // The name is not typed again, so the sign-in also depends on the form having kept it.
  await field(page, 'Password').fill('Popcorn!24');
  await press(page, 'LOGIN');
  await expectSignedIn(page);
});

test('a broken service is not reported as a wrong password, and the next attempt works', async ({
  page,
  open,
  setRules,
}) => {
  await open();
  // Answers once with an HTML page instead of the service's usual data, as a gateway in front of
  // it would. The second attempt then reaches the real answer, with the form untouched.
  await setRules([
    {path: 'members/auth', status: 502, type: 'text/html', body: '<h1>Bad gateway</h1>', times: 1},
  ]);
  await openLogin(page);
  await field(page, 'Username').fill('ben');
  await field(page, 'Password').fill('Popcorn!24');
  await press(page, 'LOGIN');
  await expect(page.getByRole('dialog')).toContainText('Please try again later');
  await press(page, 'OK');
  await press(page, 'LOGIN');
  await expectSignedIn(page);
});

test('what a visitor wants to add is added to the account that they sign in to', async ({
  page,
  open,
  asked,
}) => {
  await open();
  // Pressed while nobody is signed in, so the app has to remember the show until the account is
  // known.
  await page
    .getByRole('button', {name: /^Add: /})
    .first()
    .click();
  await press(page, 'Already registered?');
  await field(page, 'Username').fill('ben');
  await field(page, 'Password').fill('Popcorn!24');
  await press(page, 'LOGIN');
  await expectSignedIn(page);
  const added = async () =>
    (await asked()).filter(({method, path}) => method === 'POST' && path === 'shows/show').length;
  // Asks for at least one such request, since the app may send others of the same kind after
  // signing in.
  await expect.poll(added).toBeGreaterThan(0);
});

test('a visitor can start with their shows, and cancel', async ({page, open}) => {
  await open();
  await page.getByRole('tab', {name: 'Calendar'}).click();
  // Ignores case, as the label may appear in capitals.
  await press(page, /^Get going$/i);
  await expect(page.getByRole('button', {name: 'Add my shows manually'})).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('tab', {name: 'Home'})).toHaveAttribute('aria-selected', 'true');
});

test.describe('on an Android phone', () => {
  test.use({platform: 'android'});

  test('a forgotten password: unknown names show an error, and a known one gets a mail', async ({
    page,
    open,
  }) => {
    await open();
    await openLogin(page);
    await press(page, 'Reset password');
    const name = field(page, 'Username or email address');
    const error = page.getByRole('alert').filter({hasText: 'Invalid username or email address.'});
    // Two rounds, because the error of the first must disappear once the name is edited. Without
    // the check for that, the old error could pass for the answer to the second name.
    for (const unknown of ['nobody', 'nobody else']) {
      await name.fill(unknown);
      await expect(error).toBeHidden();
      await press(page, 'CONFIRM');
      // The dialog has to be closed first; the error is then expected in the form itself.
      await press(page, 'OK');
      await expect(error).toBeVisible();
    }
    await name.fill('ben');
    await press(page, 'CONFIRM');
    await expect(page.getByText('You will receive an email to reset your password.')).toBeVisible();
  });
});
