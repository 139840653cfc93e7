/*
 * Changes settings the way a member would and checks that the app agrees with the service
 * afterwards, above all when the service refuses or the connection is gone. The groups differ in
 * who is signed in, and all use the small seed. Most tests jump to a settings page with `show`,
 * act through the helpers of `touches`, and read the outcome from the page, the recorded requests
 * or the browser's storage.
 */
import {tokenOf} from '#/service/world/members';
import {expect, test} from './test';
import {button, field} from './touches';

test.describe('with two accounts on the phone', () => {
  test.use({accounts: ['ada', 'ben'], seed: 'small'});

  test('a member who signs out leaves the phone to the other one', async ({page, open, show, asked}) => {
    await open();
    // The token of the latest request for the member's data tells which account the app is using.
    // It is undefined before the first such request, so it has to be polled.
    const token = async () =>
      (await asked()).findLast(({path}) => path === 'members/infos')?.headers['x-tellvantis-token'];
    await expect.poll(token).toBe(tokenOf('ada'));
    await show('FilterProfilePage');
    await button(page, 'Logout from @ada').click();
    await button(page, /^Confirm$/i).click();
    await expect.poll(token).toBe(tokenOf('ben'));
    await show('FilterProfilePage');
    await expect(button(page, /log out/i)).toBeVisible();
    // Others may mention her on the pages below.
    await expect(page.getByText('Logout from @ada')).toHaveCount(0);
  });
});

test.describe('a single member', () => {
  test.use({accounts: ['ben'], seed: 'small'});

  test('a wrong password and a missing connection are told apart, and the form stays filled', {
    tag: '@road',
  }, async ({page, open, show}) => {
    await open();
    await show('PasswordUpdatePage');
    // Filled once for all three attempts. Later on just the current password is typed again, so
    // the last attempt succeeds only if the form has kept these two through both errors.
    for (const name of ['New password', 'Confirmation']) await field(page, name).fill('Popcorn!25');
    await field(page, 'Current password').fill('wrong');
    const change = button(page, 'CHANGE YOUR PASSWORD');
    await change.click();
    await expect(page.getByRole('dialog')).toContainText('Invalid current password');
    await button(page, 'OK').click();
    await page.evaluate(() => tellvantis.goOffline());
    await change.click();
    await expect(page.getByRole('dialog')).toContainText('No Internet connection');
    await button(page, 'OK').click();
    await page.evaluate(() => tellvantis.goOnline());
    await field(page, 'Current password').fill('Popcorn!24');
    await change.click();
    await expect(page.getByRole('dialog')).toContainText('Your password has been updated');
  });

  test('an account that the service did not delete stays, a deleted one is gone', async ({
    page,
    open,
    show,
    setRules,
  }) => {
    await open();
    // Fails the first deletion alone; the second call of `remove` gets through to the service.
    await setRules([{path: 'members/delete', status: 500, times: 1}]);
    await show('FilterProfilePage');
    const remove = async () => {
      await button(page, 'DELETE MY ACCOUNT').click();
      await button(page, /^Confirm$/i).click();
    };
    await remove();
    await expect(page.getByRole('dialog')).toContainText('Error');
    await button(page, 'OK').click();
    await remove();
    // This button is the welcome for visitors, so its appearance shows that nobody is signed in.
    // The storage is read after it, when the account has been left.
    await expect(page.getByRole('button', {name: /^A calendar for your TV shows/})).toBeVisible();
    // Turning the whole storage into JSON covers keys as well as values, so the name may not
    // linger in either.
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('ben');
  });

  test('what the service refuses is not shown as chosen', async ({page, open, show, setRules}) => {
    await open();
    // Without `times` these rules hold for the rest of the test, so a repeated attempt would be
    // refused too.
    await setRules([
      {path: 'members/option', status: 400},
      {path: 'platforms/service', status: 400},
    ]);
    await show('FilterContentLanguagePage');
    const german = page.getByRole('radio', {name: 'Deutsch'});
    await german.click();
    await expect(page.getByText('Not saved. Please try again.')).toBeVisible();
    // Comes after the message on purpose: before the refusal, the radio could be unchecked merely
    // because the click had not taken effect yet.
    await expect(german).not.toBeChecked();
    await show('FilterServicesPage', {isMainUser: true});
    const service = page.getByRole('switch', {name: 'Kitewave'});
    // Read instead of assumed, so the test holds whether the seed has the service on or off: a
    // switch that was on must be on again after the refusal.
    const before = await service.isChecked();
    // Registered before the click, or a quick answer could be missed. Waiting for it keeps the
    // last check from passing before the service has been asked.
    const refused = page.waitForResponse(/platforms\/service\?/);
    await service.click();
    await refused;
    await expect(service).toBeChecked({checked: before});
  });

  test('an empty cache leaves the member signed in, with all settings', async ({page, open, show}) => {
    await open();
    await show('FilterPreferencesPage');
    const radio = page.getByRole('switch', {name: 'Disable radio player at launch'});
    await radio.click();
    await button(page, 'Clear cache').click();
    await button(page, 'Restart').click();
    // The switch must vanish first, which shows that the restart has left the page. Otherwise the
    // check below could read the old page instead of the stored setting.
    await expect(radio).toHaveCount(0);
    await show('FilterPreferencesPage');
    await expect(radio).toBeChecked();
  });

  test('another language and larger letters change the whole app', async ({page, open, show}) => {
    await open();
    await show('FilterAccessibilityTextSizePage');
    const text = page.getByText('Move the slider');
    // An element without a box counts as height 0, so the poll keeps trying instead of throwing.
    const height = async () => (await text.boundingBox())?.height ?? 0;
    const before = await height();
    await page.getByRole('slider', {name: 'Text size'}).focus();
    // The slider reacts to arrow keys while it has the focus, hence the `focus` call before.
    for (let step = 0; step < 3; step++) await page.keyboard.press('ArrowRight');
    await expect.poll(height).toBeGreaterThan(before);
    await show('FilterUILanguagePage');
    await page.getByRole('radio', {name: 'Deutsch'}).click();
    // The tab bar lies outside the language page, so its German label shows that the choice
    // reached the rest of the app.
    await expect(page.getByRole('tab', {name: 'Start'})).toBeVisible();
  });
});

test.describe('a member who has blocked somebody', () => {
  test.use({accounts: ['ada'], seed: 'small'});

  test('can change her mind, and change it again', async ({page, open, show}) => {
    await open();
    await show('FilterPrivacyPage');
    await button(page, /^Blocked accounts/).click();
    await button(page, 'Unblock').click();
    // Anchored at both ends, because "Blocked accounts" begins with the same letters.
    await expect(button(page, /^Block$/)).toBeVisible();
    await button(page, 'Back').click();
    // The entry carries the number of blocked accounts, one at the start. It must be updated on
    // the way back, before the list is opened again.
    await expect(page.getByText('(1)')).toHaveCount(0);
    await button(page, /^Blocked accounts/).click();
    await expect(page.getByText('No blocked accounts found.')).toBeVisible();
  });
});

test.describe('a member whose address is not confirmed', () => {
  test.use({accounts: ['finn'], seed: 'small'});

  test('is reminded of it, and gets to the settings', async ({page, open}) => {
    await open();
    await page.getByRole('tab', {name: 'Profile'}).click();
    const reminder = button(page, 'Enter your email to confirm your account.');
    await expect(reminder).toBeVisible();
    // The other banner takes its place, and no button's.
    await page.evaluate(() => tellvantis.goOffline());
    await expect(reminder).toBeHidden();
    // The click would fail if the banner lay over the button, since Playwright waits until the
    // target receives the pointer.
    await button(page, 'Settings').click();
    await expect(page.getByRole('heading', {name: 'Settings'})).toBeVisible();
  });
});
