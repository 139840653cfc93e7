/*
 * Checks what members see on their own profile and on those of others, signed in as ada or as
 * nora. The account decides the outcome: mia's private page opens for ada, who is her friend, and
 * stays closed to nora. Rules for the service make it refuse, wait or fail, and are set just
 * before the step they are meant for. Requests and file choosers are waited for from before the
 * click that causes them.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {button, field} from './touches';

const ADA = 101;
const BEN = 102;
const MIA = 105;
const TOM = 106;

const openProfile = (page: Page) => page.getByTestId('ProfilePage_tab').click();
const posters = (page: Page, title: string) => page.getByTestId(title).getByRole('button');
async function choosePhoto(page: Page, of: 'picture' | 'banner') {
  await button(page, 'Edit profile').click();
  await button(page, `Update profile ${of}`).click();
  // The wait starts before the click, as the chooser opens at once and would be missed afterwards.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library').click();
  await (await chooser).setFiles('app/assets/logo/icon.png');
}
/**
 * An answer that refuses, to be spread into a rule next to its path, and a delay or a method where
 * needed.
 */
const refusal = {status: 400, body: {errors: [{code: 1, text: 'No.'}]}};

test.describe('ada', () => {
  test.use({accounts: ['ada']});

  test('the own page is there without a connection, as it was', async ({page, open, setRules}) => {
    await open();
    await openProfile(page);
    const rows = ['Last shows watched', 'All shows', 'Favorite movies'];
    for (const row of rows) await expect(posters(page, row)).toHaveCount(3);
    await expect(button(page, /^\d+ badges$/)).toBeVisible();
    // The first poster's name of each row stands for the row; these three are compared before and
    // after the reload.
    const names = () => Promise.all(rows.map(row => posters(page, row).first().getAttribute('aria-label')));
    const before = await names();

    // With every path answered by status 0, and the page's memory gone with the reload, the rows
    // can only come from what the app has stored.
    await setRules([{path: '*', status: 0}]);
    await page.reload();
    await openProfile(page);
    await expect(button(page, '400 shows')).toBeVisible();
    await expect(posters(page, 'Favorite movies')).toHaveCount(3);
    expect(await names()).toEqual(before);
  });

  test('a new favourite and a new comment are there on the way back to the profile', {tag: '@road'}, async ({
    page,
    open,
    show,
  }) => {
    await open();
    await openProfile(page);
    await expect(button(page, '29 Favorite shows')).toBeVisible();
    await show('ShowPagePage', {showId: 1});
    await button(page, 'Favorite').click();
    // Waits until the favourite is taken before going back, where the count must have grown from
    // 29 to 30.
    await expect(button(page, 'Favorite')).toHaveAttribute('aria-selected', 'true');
    await button(page, 'Back').click();
    await expect(button(page, '30 Favorite shows')).toBeVisible();
    await button(page, 'More: Comments').click();
    await field(page, 'Add a comment…').fill('Ask me for good shows!');
    await button(page, 'Send').click();
    await expect(page.getByText('Ask me for good shows!')).toBeVisible();
    await button(page, 'Back').click();
    // Asks that the text is nowhere in the page, not just out of sight.
    await expect(page.getByText('There are no comments here yet.')).toHaveCount(0);
  });

  test('whoever is blocked shows nothing until they get another chance', async ({page, open, show}) => {
    await open();
    await show('MemberPage', {userId: TOM, title: 'tom'});
    await expect(page.getByText('@tom is blocked')).toBeVisible();
    await expect(page.getByRole('tab', {name: 'Statistics'})).toBeHidden();
    await button(page, 'Unblock @tom').click();
    await expect(page.getByRole('tab', {name: 'Statistics'})).toBeVisible();
    // Unblocking does not make them friends again: that still has to be asked for.
    await expect(button(page, 'Add friend')).toBeVisible();
    // Private, but a friend.
    await show('MemberPage', {userId: MIA, title: 'mia'});
    // The page opened before has a tab of this name too, so the last one is meant.
    await expect(page.getByRole('tab', {name: 'Statistics'}).last()).toBeVisible();
  });

  test('a chosen picture shows at once, and only stays if the service has taken it', async ({
    page,
    open,
    setRules,
  }) => {
    await open();
    await openProfile(page);
    // The delay keeps the refusal back long enough for the chosen picture to be seen first.
    await setRules([{path: 'members/avatar', ...refusal, delay: 1000}]);
    await choosePhoto(page, 'picture');
    // Only a picture made in the browser has such an address; those of the service do not count.
    const own = page.locator('img[src^="blob:"], img[src^="data:"]');
    await expect(own).toBeVisible();
    // Drawn anew, since a photo's file also tells where it was taken.
    await expect(own).toHaveJSProperty('naturalWidth', 800);
    await button(page, 'OK').click();
    // The service has refused it, so the chosen picture must not stay.
    await expect(own).toBeHidden();
  });

  test('the banner is the part of a photo that was moved into its frame', async ({page, open}) => {
    await open();
    await openProfile(page);
    await choosePhoto(page, 'banner');
    const part = page.getByTestId('PhotoPart');
    // The wheel turns whatever lies under the mouse, so the mouse has to be over the photo first.
    await part.hover();
    await page.mouse.wheel(0, -2000);
    // Scrolled fully up, the frame holds the topmost part; sending any earlier could cut out
    // another one.
    await expect.poll(() => part.evaluate(({scrollTop}) => scrollTop)).toBe(0);
    const sent = page.waitForRequest(/members\/banner/);
    await button(page, 'OK').click();
    await sent;
    const own = page.locator('img[src^="blob:"], img[src^="data:"]').first();
    // The banner has exactly the frame's shape, 1440 by 320, and not that of the whole photo.
    await expect(own).toHaveJSProperty('naturalWidth', 1440);
    await expect(own).toHaveJSProperty('naturalHeight', 320);
  });

  test('a badge tells what it was won for', async ({page, open, show}) => {
    await open();
    await show('MemberWrapperPage', {userId: ADA, mediaType: 'badges'});
    await button(page, 'First popcorn').click();
    await expect(page.getByText('Marked a first episode as watched.')).toBeVisible();
  });
});

test.describe('nora', () => {
  test.use({accounts: ['nora']});

  test('private and unknown members show no more than their name', async ({page, open, show}) => {
    await open();
    await show('MemberPage', {userId: MIA, title: 'mia'});
    await expect(page.getByRole('dialog')).toContainText('Sorry, this user’s profile is private.');
    await button(page, 'OK').click();
    await expect(page.getByText('Private profile')).toBeVisible();
    await expect(button(page, 'Send a message')).toBeDisabled();
    // An id that belongs to no member, unlike the private page above, which does exist.
    await show('MemberPage', {userId: 999_999, title: 'nobody'});
    await expect(page.getByText('This page no longer exists.')).toBeVisible();
    await expect(button(page, 'Add friend')).toBeHidden();
    await expect(page.getByRole('tab', {name: 'Statistics'})).toBeHidden();
  });

  test('somebody becomes a friend, and stays one if the service refuses to end it', async ({
    page,
    open,
    show,
    setRules,
    asked,
  }) => {
    await open();
    await show('MemberPage', {userId: BEN, title: 'ben'});
    await button(page, 'Add friend').click();
    await button(page, 'Yes').click();
    await expect(button(page, 'Remove from friends')).toBeEnabled();
    // Set only after the friendship was made, and only for DELETE.
    await setRules([{path: 'friends/friend', method: 'DELETE', ...refusal}]);
    await button(page, 'Remove from friends').click();
    await button(page, 'Yes').click();
    // The button looks the same before the request as after its refusal, so the request must have
    // been made before the button is checked.
    await expect.poll(async () => (await asked()).some(({method}) => method === 'DELETE')).toBe(true);
    await expect(button(page, 'Remove from friends')).toBeEnabled();
  });
});
