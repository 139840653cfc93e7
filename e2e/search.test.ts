/*
 * Drives the search page through late answers, a lost connection and filters. The tests type into
 * the field and judge by the results on display, or by the queries that the `asked` fixture has
 * recorded. Rules for the service are set before the typing that they are meant for.
 */
import {expect, test} from './test';

test.use({accounts: ['ben']});

test('a slow answer to an earlier word never shows, and one comes back to the same results', async ({
  page,
  open,
  show,
  setRules,
}) => {
  await open();
  await show('SearchListPage', {autofocus: true});
  const field = page.getByTestId('searchField');
  await expect(field).toBeFocused();
  // `times: 1` spends the delay on the first search, so the second one is answered without it and
  // overtakes.
  await setRules([{path: 'multi_search', delay: 3000, times: 1}]);
  // Listening starts before the typing, and the second word waits for this request. Otherwise the
  // first word might never be sent, and the delay would hit the second.
  const early = page.waitForRequest(/multi_search/);
  await field.fill('saint');
  await early;
  await field.fill('tidewater');
  const found = page.getByRole('button', {name: 'The Tidewater Ledger', exact: true});
  await expect(found).toBeVisible();
  // The app may have given up on it.
  await (await early).response().catch(() => null);
  // The same check as above, but now after the late answer has arrived or been dropped, when it
  // could have replaced the results.
  await expect(found).toBeVisible();

  await found.click();
  await expect(page.getByRole('tab', {name: 'Comments'})).toBeVisible();
  await page.getByRole('button', {name: 'Back'}).click();
  await expect(found).toBeVisible();
});

test('a search that failed tries again once the connection is back, and what was typed is remembered', async ({
  page,
  open,
  show,
}) => {
  await open();
  await show('SearchListPage', {autofocus: true});
  await page.evaluate(() => tellvantis.goOffline());
  await page.getByTestId('searchField').fill('xqzw');
  await expect(page.getByRole('button', {name: 'Retry'})).toBeVisible();
  await page.evaluate(() => tellvantis.goOnline());
  await expect(page.getByText('We couldn’t find anything for "xqzw".')).toBeVisible();
  // Fires the page's timers of the next 1.5 seconds while the word is still in the field.
  await page.clock.runFor(1500);
  await page.getByTestId('searchField').fill('');
  await expect(page.getByRole('button', {name: 'xqzw'})).toBeVisible();
});

test('filters narrow the search as soon as their page is left', {tag: '@road'}, async ({
  page,
  open,
  show,
  asked,
}) => {
  await open();
  await show('SearchListPage');
  await page.getByRole('button', {name: 'Filters', exact: true}).click();
  const choose = (name: string) => page.getByRole('button', {name, exact: true}).click();
  await choose('Lanterna');
  await choose('Genre');
  await choose('Comedy');
  await page.getByRole('tab', {name: 'Movies', exact: true}).click();
  // Chosen under the Movies tab, so it is looked for in the query for movies below. The space in
  // the name arrives there as an underscore.
  await choose('Casting');
  await choose('Actor');
  await page.getByRole('textbox').last().fill('Ximena Torrealba');
  await choose('OK');
  await page.evaluate(() => tellvantis.goBack());
  await expect(page.getByRole('tab', {name: 'Shows'})).toBeVisible();
  // Takes the latest request to a path, since searches from before the filters are recorded too.
  // It is undefined until there is one, and the poll goes on.
  const queryOf = async (wanted: string) => (await asked()).findLast(({path}) => path === wanted)?.query;
  await expect.poll(() => queryOf('search/shows')).toMatchObject({genres: 'comedy', svods: '1'});
  await expect.poll(() => queryOf('search/movies')).toMatchObject({casting: 'Ximena_Torrealba'});
});
