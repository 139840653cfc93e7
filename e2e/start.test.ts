/*
 * Starts the app in different conditions and checks where the user ends up: as a visitor, from a
 * link or a message, offline, or with full storage. What `open` is given stands for what launched
 * the app, while later events go through the `tellvantis` hook in the page. The second group has
 * two accounts on the phone, so it can also tell by the recorded tokens which one is in use.
 */
import {expect, test} from './test';

test('a visitor looks around on the home tab, and is welcomed by the other tabs', async ({
  page,
  open,
  asked,
}) => {
  await open();
  await expect(page.getByRole('tab', {name: 'Home'})).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', {name: /^A calendar for your TV shows/})).toBeVisible();
  await page.getByRole('tab', {name: 'Calendar'}).click();
  await expect(page.getByRole('heading', {name: 'Welcome to tellvantis'})).toBeVisible();
  // Nothing under "members/" may be requested as long as nobody is signed in, even after a change
  // of tabs.
  expect((await asked()).filter(({path}) => path.startsWith('members/'))).toEqual([]);
});

test('a link opens after the member has signed in', {tag: '@road'}, async ({page, open, asked}) => {
  // The link arrives before there is an account, so it has to survive both the sign-in and the
  // restart after it.
  await open({link: 'tellvantis://serie/saint-corvin'});
  await page.getByRole('button', {name: /^A calendar for your TV shows/}).click();
  await page.getByRole('button', {name: 'Already registered?'}).click();
  await page.getByRole('textbox', {name: 'Username'}).fill('ben');
  await page.getByRole('textbox', {name: 'Password'}).fill('Popcorn!24');
  await page.getByRole('button', {name: 'LOGIN'}).click();

  // Once to sign in, and again after the restart that follows.
  const askedForMember = async () => (await asked()).filter(({path}) => path === 'members/infos');
  await expect.poll(askedForMember).toHaveLength(2);
  // The tabs have no such button, so it shows that the link has opened a page above them.
  await expect(page.getByRole('button', {name: 'Back'})).toBeVisible();
});

test('a screen that fails leaves the way back', async ({page, open}) => {
  await open();
  const title = page.getByRole('heading', {name: 'Tellvantis'});
  await title.waitFor();
  // Its params are missing.
  await page.evaluate(() => tellvantis.push('EpisodeSubtitlesListPage'));
  // Trying again can't help, as the params are still absent. The screen must fail without taking
  // its Close button along.
  await page.getByRole('button', {name: 'Retry'}).click();
  await page.getByRole('button', {name: 'Close'}).click();
  await expect(title).toBeVisible();
});

test.describe('with two accounts on the phone', () => {
  test.use({accounts: ['ada', 'ben']});

  test('the banner shows while there is no connection, and then the counters load', async ({page, open}) => {
    // Init scripts run before the page's own, so the app finds itself offline at its first look.
    // Added after `open`, this would come too late.
    await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', {get: () => false}));
    await open();
    const banner = page.getByRole('button', {name: 'No Internet connection'});
    await expect(banner).toBeVisible();
    await page.evaluate(() => tellvantis.goOnline());
    await expect(banner).toBeHidden();
    // The number is part of the tab's accessible name, as in "Home, 3", so it appears once the
    // counter has loaded.
    await expect(page.getByRole('tab', {name: /^Home, \d+$/})).toBeVisible();
  });

  test('a link that is looked up slowly waits until the form is left', async ({page, open}) => {
    // A promise runs its executor at once, so `answer` already holds the resolver when it is
    // called below. The empty function is there for the type checker, which can't see that.
    let answer = () => {};
    const typed = new Promise<void>(resolve => (answer = resolve));
    await page.route('**/urls.csv', route => typed.then(() => route.continue()));
    await open({link: 'tellvantis://serie/hinterhof-ost'});
    await expect(page.getByRole('tab', {name: /^Home, \d+$/})).toBeVisible();
    await page.evaluate(() => tellvantis.push('LoginPage', {modal: true}));
    await page.getByRole('textbox', {name: 'Username'}).fill('ben');
    // Registered before the answer is released, so that it can't slip by. `finished` then waits
    // for the whole body, which means the link can be resolved while the form is still open.
    const answered = page.waitForResponse('**/urls.csv');
    answer();
    await (await answered).finished();
    await page.getByRole('button', {name: 'Close'}).click();
    await expect(page.getByRole('button', {name: 'Back'})).toBeVisible();
  });

  test('notifications read elsewhere no longer count after a return to the app', async ({
    page,
    open,
    setRules,
  }) => {
    await open();
    await expect(page.getByRole('tab', {name: /^Home, \d+$/})).toBeVisible();
    // Set after the counter has appeared, so the empty list can reach the app no sooner than the
    // next request, which the return to the app has to cause.
    await setRules([{path: 'members/notifications', body: {notifications: []}}]);
    await page.evaluate(() => {
      tellvantis.leave();
      tellvantis.comeBack();
    });
    // `exact` rules out a name with a number, so this passes once the counter is gone.
    await expect(page.getByRole('tab', {name: 'Home', exact: true})).toBeVisible();
  });

  test('the message that started the app opens its page, over the list of messages', async ({page, open}) => {
    const message = {body: 'New episode : Saint Corvin S02E03', data: {type: 'episode', ref_id: 12}};
    await open({push: JSON.stringify(message)});
    const back = page.getByRole('button', {name: 'Back'});
    // The first click closes the episode and uncovers the list of messages, which has a Back
    // button of its own. The second closes the list and leaves the tabs, which have none.
    await back.click();
    await expect(back).toHaveCount(1);
    await back.click();
    await expect(back).toHaveCount(0);
  });

  test('a full phone opens its tabs all the same', async ({page, open}) => {
    await open();
    await expect(page.getByRole('tab', {name: /^Home, \d+$/})).toBeVisible();
    await page.evaluate(() => {
      // Halves the size from ten million characters down to about 1.2, 24 sizes in all. What
      // doesn't fit throws and is skipped, and smaller pieces fill the gap until there is hardly
      // room for a character.
      for (let size = 1e7; size >= 1; size /= 2) {
        try {
          localStorage.setItem(`photos ${size}`, 'x'.repeat(size));
        } catch {}
      }
    });
    await page.getByRole('tab', {name: 'To watch'}).click();
    await expect(page.getByRole('checkbox').first()).toBeVisible();
  });

  test('a link for the other account opens with that one', async ({page, open, asked}) => {
    await open();
    // A set counts different tokens, so repeated requests by the same account don't matter.
    const tokens = async () => {
      const members = (await asked()).filter(({path}) => path === 'members/infos');
      return new Set(members.map(({headers}) => headers['x-tellvantis-token']));
    };
    // The first account must have asked for its data before the link opens; otherwise its token
    // might never be recorded and the count of two below not be reached.
    await expect.poll(async () => (await tokens()).size).toBe(1);
    await page.evaluate(() => tellvantis.openLink('tellvantis://serie/saint-corvin?relatedUser=102'));

    await page.getByRole('button', {name: 'Back'}).click();
    await expect(page.getByRole('button', {name: 'Back'})).toBeHidden();
    await expect(page.getByRole('tab', {name: 'Home'})).toHaveAttribute('aria-selected', 'true');
    await expect.poll(async () => (await tokens()).size).toBe(2);
  });
});
