/*
 * Walks through the recommendation quiz for a member with shows, a member without any, and
 * visitors. Members with shows name one of them; the others choose two things they like and then
 * answer one more question. Visitors share the steps up to the results, and each of their tests
 * begins there with one show already added. What comes out is checked on the page, in the requests
 * made and in the browser's storage.
 */
import {expect, test} from './test';
import {press} from './touches';

test.describe('a member', () => {
  test.use({accounts: ['ada']});

  test('names a show, gets others that fit, and follows one', async ({page, open, show, asked}) => {
    await open();
    await show('SearchListPage');
    await press(page, 'Want a recommendation?');
    await page.getByRole('checkbox').first().click();
    await press(page, 'Next');
    await expect(page.getByText('I found shows for you!')).toBeVisible();
    await page.getByRole('button', {name: 'Add', exact: true}).first().click();
    await expect(page.getByRole('button', {name: 'Added', exact: true})).toBeVisible();

    // Finds the latest request by method and path, such as "POST shows/show", or undefined if
    // there was none.
    const last = async (wanted: string) =>
      (await asked()).findLast(({method, path}) => `${method} ${path}` === wanted);
    // The button may change before the request is in the log, so this one is polled; the later
    // checks then read the log once.
    await expect.poll(() => last('POST shows/show')).toBeTruthy();
    // The platforms must be numbers parted by commas: "8" or "8,12" fits, while an ending comma or
    // no number at all does not.
    expect((await last('GET shows/interests'))?.query).toMatchObject({
      country: 'us',
      platforms: expect.stringMatching(/^\d+(,\d+)*$/),
    });
    expect((await last('POST shows/reach'))?.body).toMatchObject({source: 'reco'});
    await press(page, 'Finish');
    await expect(page.getByRole('button', {name: 'Want a recommendation?', exact: true})).toBeVisible();
  });

  test('keeps the answers while there is no connection', async ({page, open, show}) => {
    await open();
    await show('SearchListPage');
    await press(page, 'Want a recommendation?');
    await page.getByRole('checkbox').first().click();
    // Cut off after the answer is given but before it is sent, so that the first try fails.
    await page.evaluate(() => tellvantis.goOffline());
    await press(page, 'Next');
    await press(page, 'OK');
    await page.evaluate(() => tellvantis.goOnline());
    // Nothing is chosen again, so this can only work if the answer was kept.
    await press(page, 'Next');
    await expect(page.getByText('I found shows for you!')).toBeVisible();
    await press(page, 'Close');
    await expect(page.getByRole('button', {name: 'Want a recommendation?', exact: true})).toBeVisible();
  });
});

test.describe('a member without shows', () => {
  test.use({accounts: ['nora']});

  test('says what they like, as visitors do', async ({page, open, show}) => {
    await open();
    await show('SearchListPage');
    await press(page, 'Want a recommendation?');
    await press(page, 'Do not sort by platforms');
    // Two are chosen, as one is not enough to go on.
    for (const place of [0, 1]) await page.getByRole('checkbox').nth(place).click();
    await press(page, 'Next');
    await page.getByRole('radio').first().click();
    await press(page, 'Next');
    await expect(page.getByText('I found shows for you!')).toBeVisible();
  });
});

test.describe('a visitor', () => {
  // Leaves each visitor's test with three shows: two that they liked and one added from the
  // results.
  test.beforeEach(async ({page, open, show}) => {
    await open();
    await show('SearchListPage');
    await press(page, 'Want a recommendation?');
    await press(page, 'Do not sort by platforms');
    await page.getByRole('checkbox').nth(0).click();
    // With a single choice the way on stays closed.
    await expect(page.getByRole('button', {name: 'Next', exact: true})).toBeDisabled();
    await page.getByRole('checkbox').nth(1).click();
    await press(page, 'Next');
    await page.getByRole('radio').nth(1).click();
    await press(page, 'Next');
    await page.getByRole('button', {name: 'Add', exact: true}).first().click();
  });

  test('takes what they liked and found into their first run', async ({page}) => {
    await press(page, 'Add your shows');
    await page.getByTestId('OnboardingView_landingShows_nextButton').click();
    // The two liked and the one added, taken over without picking them again.
    await expect(page.getByTestId('OnboardingView_navBar_showsCount')).toHaveText('3');
    await press(page, 'Next');
    // Of these codes, S02E10 counts as watched below and S00E00 does not, since a digit other than
    // 0 must follow the E and its zeros.
    const codes = page.getByTestId(/^OnboardingView_addEpisodes_show_\d_code$/);
    await expect(codes).toHaveCount(3);
    // What they liked was watched to the end, and what was recommended not at all.
    expect((await codes.allTextContents()).filter(code => /^S\d+E0*[1-9]/.test(code))).toHaveLength(2);
  });

  test('who is new with Facebook signs up over the results, and keeps the shows', async ({page}) => {
    await press(page, 'Sign in with Facebook');
    const name = page.getByRole('textbox', {name: 'Username'});
    await name.fill('camille');
    await press(page, 'Country of residence');
    await page.getByText('Albania', {exact: true}).click();
    // Choosing the country leads away from the name, which must not be lost by it.
    await expect(name).toHaveValue('camille');
    await press(page, 'JOIN TELLVANTIS');
    // The first press only brings up these three boxes; the second one, after they are ticked,
    // signs up.
    for (const rule of [/terms/, /cookies/, /personal data/]) {
      await page.getByRole('checkbox', {name: rule}).click();
    }
    await press(page, 'JOIN TELLVANTIS');
    await press(page, 'Next');
    await expect(page.getByRole('heading', {name: 'Add your favorite platforms'})).toBeVisible();
    const kept = await page.evaluate(() => localStorage.getItem('app/@TL_STORAGE_ONBOARDING_DATA'));
    // The shows are stored as an object, so its keys are counted: the same three as in the test
    // above.
    expect(Object.keys(JSON.parse(kept ?? '').shows)).toHaveLength(3);
  });
});
