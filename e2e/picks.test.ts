/*
 * Follows a visitor through the first run, from picking shows and movies to sending them off as a
 * member. The first test clicks through the steps and reloads halfway, so its later part depends
 * on what the app stored. The second skips the clicking: it writes a finished state into the
 * storage before the app starts, then cuts the connection while the episodes are being sent.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {press} from './touches';

/**
 * Takes the last match, as a poster of the same name may be in the page more than once.
 */
const posterOf = (page: Page, name: string) => page.getByRole('checkbox', {name, exact: true}).last();

test('a visitor picks shows and movies, and goes on where the app was closed', async ({page, open}) => {
  test.slow();
  await open();
  await page.getByRole('tab', {name: 'Calendar'}).click();
  await press(page, 'GET GOING');
  await press(page, 'Add my shows manually');
  await page.getByTestId('show_0').click();
  await page.getByTestId('show_4').click();
  await press(page, 'Search a show');
  await page.getByTestId('searchField').fill('tidewater');
  await posterOf(page, 'The Tidewater Ledger').click();
  await press(page, 'Back');
  // Until then, the small number in the bar slides with its page, and a touch may miss it.
  await expect(page.getByTestId('searchField')).toBeHidden();

  // Two shows from the list and one from the search make three.
  await press(page, 'Add shows (3)');
  await expect(page.getByTestId(/^show_\d+$/)).toHaveCount(3);
  // A tap on a show that is already picked takes it out again, so three become two.
  await page.getByTestId('show_2').click();
  await expect(page.getByTestId(/^show_\d+$/)).toHaveCount(2);
  await press(page, 'Next');

  const code = page.getByTestId('OnboardingView_addEpisodes_show_0_code');
  await expect(code).toHaveText('S00E00');
  // The season's end, which is its last step.
  await page
    .getByRole('slider', {name: /Season$/})
    .first()
    .press('ArrowRight');
  await page
    .getByRole('slider', {name: /Episode$/})
    .first()
    .press('ArrowRight');
  await expect(code).toHaveText('S01E01');
  await press(page, 'Next');
  await expect(page.getByRole('heading', {name: 'Add movies'})).toBeVisible();

  // After this only stored progress can tell the app which step comes next.
  await page.reload();
  await press(page, 'Next');
  const seen = page.getByTestId('movieSeen_0');
  // Read before the click, because the name is needed later to check that a seen movie is not
  // offered again.
  const title = (await seen.getAttribute('aria-label')) ?? '';
  await seen.click();
  await press(page, 'Next');
  await press(page, 'Next');
  await page.getByTestId('movieNotSeen_0:0').click();
  await press(page, 'More: Popular');
  await expect(page.getByTestId('movieNotSeen_0')).toBeVisible();
  await expect(posterOf(page, title)).toBeHidden();
  await press(page, 'Back');
  await press(page, 'Next');
  await expect(page.getByRole('heading', {name: 'Before completing…'})).toBeVisible();
});

test.describe('at the end', () => {
  test.use({accounts: ['nora']});

  test('sixty shows reach the service, though the connection breaks on the way', async ({
    page,
    service,
    open,
    asked,
    setRules,
  }) => {
    const headers = {'X-Tellvantis-Key': 'tests', 'X-Tellvantis-Version': '3.0'};
    const answer = await service.fetch('http://service/shows/list?limit=60', {headers});
    const {shows} = (await answer.json()) as {shows: object[]};
    // Every show keeps its own fields and gets season 1, episode 1 as the place reached.
    const picked = {step: 9, shows: shows.map(show => ({...show, season: 1, episode: 1}))};
    // Runs before the app's own scripts, so it has to be added before the page opens.
    await page.addInitScript(data => {
      localStorage.setItem('app/@TL_STORAGE_ONBOARDING_STARTED', 'true');
      localStorage.setItem('app/@TL_STORAGE_ONBOARDING_DATA', data);
    }, JSON.stringify(picked));
    await open();
    // The delay stretches the sending out, so that the connection can be cut in the middle of it.
    await setRules([{path: 'episodes/watched', delay: 50}]);
    // Of the two others, no episode is out yet.
    const begun = 58;

    await press(page, 'Finish');
    const marked = async () =>
      new Set((await asked()).filter(({path}) => path === 'episodes/watched').map(({query}) => query.id))
        .size;
    // More than 5 but fewer than all 58 must have been sent when the connection goes; otherwise
    // the test would prove nothing about going on. Ids are counted in a set, so an episode sent
    // twice counts once.
    await expect.poll(marked).toBeGreaterThan(5);
    await page.evaluate(() => tellvantis.goOffline());
    await expect(page.getByText('No Internet connection')).toBeVisible();
    expect(await marked()).toBeLessThan(begun);
    await page.evaluate(() => tellvantis.goOnline());
    await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible({timeout: 30_000});
    expect(await marked()).toBe(begun);
    // Each show's episode is looked for once, but for those under way when the connection broke.
    expect((await asked()).filter(({path}) => path === 'episodes/search').length).toBeLessThan(70);
  });
});
