/*
 * Opens articles in a browser and follows what leads out of them: shows, podcasts, links, embedded
 * posts and the way back. Each test starts from the loaded home, and most push an article's page
 * directly instead of looking for it in a list. Effects outside the page are read from two
 * records, the requests that the service was asked and the addresses that the app opened. Both
 * fill with a delay, so they are polled wherever something is expected to arrive.
 */
import type {Locator, Page} from '@playwright/test';
import {expect, test} from './test';
import {scrollTo} from './touches';

/** Holds every form that an article can take. */
const TRIAL = 14_958;

/**
 * The number is handed over as an argument, since the function runs in the browser and can't see
 * the test's variables.
 */
const openArticle = (page: Page, refId: number) =>
  page.evaluate(refId => tellvantis.push('HomeWPPostPage', {refId, source: 'deeplink'}), refId);
const scrollDownTo = (page: Page, found: Locator) => scrollTo(page.getByTestId('HomeWPPostView'), found);
/** The way back of the card in front. */
const back = (page: Page) => page.getByRole('button', {name: 'Back', exact: true});
/**
 * Pages below may still hold a heading of the same name, so the last one is taken.
 */
const title = (page: Page, name: string) => page.getByRole('heading', {name, exact: true}).last();

test.use({accounts: ['nora']});
test.beforeEach(async ({page, open}) => {
  await open();
  // Waits until the app has drawn its tabs, before a test pushes a page.
  await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible();
});

test('from a list to an article, to a show that it speaks of, and back', async ({page, asked}) => {
  await page.evaluate(() =>
    tellvantis.push('HomeWPCategoryPostsPage', {categoryId: 112, title: 'Long reads', lang: 'en'}),
  );
  await page.getByRole('link', {name: 'Ten shows for a rainy week'}).click();
  await expect(title(page, 'Ten shows for a rainy week')).toBeVisible();
  await page.getByRole('button', {name: 'Add this show'}).first().click();
  await expect
    .poll(async () => (await asked()).map(({method, path}) => `${method} ${path}`))
    .toContain('POST shows/show');

  await page.getByRole('link', {name: 'The Tidewater Ledger', exact: true}).click();
  // The show has to cover the article first. Otherwise the check after going back would pass
  // without any change of page.
  await expect(title(page, 'Ten shows for a rainy week')).toBeHidden();
  await back(page).click();
  await expect(title(page, 'Ten shows for a rainy week')).toBeVisible();
});

test('a podcast plays from the time that its author names', {tag: '@road'}, async ({page}) => {
  await openArticle(page, TRIAL);
  const button = await scrollDownTo(page, page.getByRole('button', {name: 'Start listening at 01:30'}));
  await button.click();
  // Any second from 01:30 to 01:39 will do, because the podcast plays on while the test looks.
  await expect(page.getByText(/^01:3\d$/)).toBeVisible();
  // The button for all of it pauses there, and doesn't begin anew.
  await page.getByTestId('HomeWPPostView').getByRole('button', {name: 'Pause'}).click();
  await expect(page.getByRole('button', {name: 'Play', exact: true})).toBeVisible();
  // Had the button started from the beginning, the time would no longer be in this range.
  await expect(page.getByText(/^01:3\d$/)).toBeVisible();
});

test('links open another article, and another site outside the app', async ({page}) => {
  await openArticle(page, TRIAL);
  await (await scrollDownTo(page, page.getByRole('link', {name: 'another site'}))).click();
  // Compares the whole record, so a second opening of the same link would fail too.
  await expect.poll(() => page.evaluate(() => tellvantis.recorded.opened)).toEqual(['https://example.org/']);
  await page.getByRole('link', {name: 'the first one'}).click();
  await expect(title(page, 'Admin - Tests article')).toBeHidden();

  // However far a member has read on, back leads to the first page of the tab.
  await back(page).click();
  await expect(back(page)).toHaveCount(0);
});

test('a post from elsewhere opens nothing without a touch, and nothing signed', async ({page, setRules}) => {
  const forum = 'http://localhost:4010/forum';
  // Takes the place of the post's script. It points the first link at the forum, clicks it without
  // any touch, and then adds a word to it as a sign that it has run.
  const script = `addEventListener('load', () => {
    const [link] = document.links;
    link.href = '${forum}';
    link.click();
    link.append(' now');
  });`;
  // Has to be set before the article opens, which loads the script.
  await setRules([{path: 'tweets.js', type: 'text/javascript', body: script}]);
  const opened = () => page.evaluate(() => tellvantis.recorded.opened);
  await openArticle(page, TRIAL);
  const post = await scrollDownTo(page, page.locator('iframe[srcdoc]'));
  const link = post.contentFrame().getByRole('link', {name: '#harbour now'});
  await expect(link).toBeVisible();
  // The added word is visible by now, so the script's own click has already happened. An empty
  // record therefore means that it was ignored, not that it is still to come.
  expect(await opened()).toEqual([]);
  await link.click();
  // The address must arrive exactly as the link has it, with nothing added.
  await expect.poll(opened).toEqual([forum]);
});

test("an article that can't be loaded can be left or tried again", async ({page, setRules}) => {
  // In another language than those that the home has.
  await setRules([{path: 'article/wp-json/wp/v2/posts/40', status: 500, times: 1}]);
  await openArticle(page, 40);
  await expect(back(page)).toBeVisible();
  await page.getByRole('button', {name: 'Retry'}).click();
  await expect(title(page, 'Cinco misterios que se resuelven, prometido')).toBeVisible();
});

test('an article is counted once, also if it was opened without a connection', async ({page, asked}) => {
  // Leaves out the views whose body names the home, which would disturb the count.
  const views = async () =>
    (await asked()).filter(({path, body}) => path === 'article/view' && !String(body).includes('"home"'));
  await openArticle(page, 179);
  await expect(title(page, 'Ten shows for a rainy week')).toBeVisible();
  await expect.poll(views).toHaveLength(1);
  const [view] = await views();
  // The body is a form field; without its name, JSON is left.
  const record = String(view?.body).replace('wp_statistics_hit=', '');
  expect(view?.query).toEqual({_: String(JSON.parse(record).timestamp)});
  // Compared as a list of pairs, so the order of the fields is checked along with their values.
  expect(Object.entries(JSON.parse(record))).toEqual([
    ['browser', 'App'],
    ['platform', 'Browser'],
    ['version', expect.any(String)],
    ['referred', 'deeplink'],
    ['ip', '203.0.113.7'],
    ['current_page_type', 'post'],
    ['current_page_id', 179],
    ['ua', await page.evaluate(() => navigator.userAgent)],
    ['timestamp', expect.any(Number)],
    ['page_uri', '/ten-shows-for-a-rainy-week/'],
    ['track_all', '1'],
    ['api', 'wp-json'],
    ['base', expect.stringMatching(/\/article$/)],
  ]);

  await back(page).click();
  await page.evaluate(() => tellvantis.goOffline());
  await openArticle(page, 179);
  await expect(title(page, 'Ten shows for a rainy week')).toBeVisible();
  // The article is shown without a connection, but its view hasn't reached the service yet.
  expect(await views()).toHaveLength(1);
  await page.evaluate(() => tellvantis.goOnline());
  // One view from each opening: the second is sent when the connection returns.
  await expect.poll(views).toHaveLength(2);
});
