/*
 * Scrolls through the news feed, leaves it and comes back, and checks both what is in view and how
 * often the service was asked. Time is moved with `page.clock`, while `leave` and `comeBack` tell
 * the app of an absence. A place in the feed is recognised by a text field some events down being
 * in the viewport. Requests are counted from `asked`, so each test first settles how many there
 * were before the step it is about. The last two tests leave the feed for a single event and a
 * poll.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {scroll} from './touches';

test.use({accounts: ['ada']});

const openFeed = (page: Page) => page.getByTestId('FeedPage_tab').click();
/**
 * A refusal with an error in its body. It is spread into a rule, which adds the path and, where
 * needed, how often it applies.
 */
const refused = {status: 400, body: {errors: [{code: 1, text: 'No.'}]}};

test('the feed of the last run shows until the service has a newer one, and goes on to its end', {
  tag: '@road',
}, async ({page, open, service, setRules, asked}) => {
  await open();
  await openFeed(page);
  // The verbs stand between spaces, which picks the labels that tell what somebody did. The first
  // of them belongs to the newest event.
  const latest = page
    .getByTestId('FeedView')
    .getByRole('button', {name: / (just|added|removed|watched|won) /})
    .first();
  const before = (await latest.getAttribute('aria-label')) ?? '';
  const pages = async () =>
    (await asked()).filter(({path}) => path === 'timeline/feed').map(({query}) => query.page);
  await expect.poll(pages).toEqual(['1']);

  // The service now has something newer, but the rule below refuses the feed. Whatever shows after
  // the reload is therefore from the run before.
  await service.control('POST', 'event', {login: 'ben'});
  await setRules([{path: 'timeline/feed', ...refused}]);
  await page.reload();
  await openFeed(page);
  // The old event is expected twice: before the second request is known to be made, and again
  // after it.
  await expect(latest).toHaveAttribute('aria-label', before);
  await expect.poll(pages).toEqual(['1', '1']);
  await expect(latest).toHaveAttribute('aria-label', before);
  await setRules([]);
  await openFeed(page); // to the top
  await page.evaluate(() => tellvantis.leave());
  await page.clock.fastForward('05:00');
  await page.evaluate(() => tellvantis.comeBack());
  await expect(latest).toHaveAttribute('aria-label', /^ben just watched an episode/);

  // Scrolls again and again until the last page asked for is the wanted one, since one movement
  // may not reach the end of what is loaded.
  const scrollUntil = (number: string) =>
    expect(async () => {
      await scroll(page, 5000);
      expect((await pages()).at(-1)).toBe(number);
    }).toPass();
  await scrollUntil('2');
  // An empty third page is the end of the feed. Going up and down again must not ask for it a
  // second time.
  await setRules([{path: 'timeline/feed', body: {events: []}}]);
  await scrollUntil('3');
  await scroll(page, -5000);
  await scroll(page, 5000);
  expect((await pages()).filter(number => number === '3')).toHaveLength(1);
});

test('readers stay where they are through a tunnel and a short absence, and whoever writes also through a long one', async ({
  page,
  open,
  asked,
}) => {
  await open();
  await openFeed(page);
  const feed = page.getByTestId('FeedView');
  const field = feed.getByRole('textbox').nth(3);
  await field.scrollIntoViewIfNeeded();
  const loads = async () => (await asked()).filter(({path}) => path === 'timeline/feed').length;
  const before = await loads();

  // All four calls are made in one go, so that no time passes between leaving and coming back.
  await page.evaluate(() => {
    tellvantis.goOffline();
    tellvantis.goOnline();
    tellvantis.leave();
    tellvantis.comeBack();
  });
  await page.clock.fastForward(1000);
  await expect(field).toBeInViewport();

  await field.fill('What a harbour');
  // Five minutes away, then one more second for whatever the app has timed for after the return.
  const absence = async () => {
    await page.evaluate(() => tellvantis.leave());
    await page.clock.fastForward('05:00');
    await page.evaluate(() => tellvantis.comeBack());
    await page.clock.fastForward(1000);
  };
  await absence();
  await expect(field).toBeInViewport();
  // The text in the field holds the feed back: the same absence, once the field is emptied below,
  // leads to the top and to one more load.
  expect(await loads()).toBe(before);

  await field.fill('');
  await absence();
  await expect(feed.getByRole('textbox').first()).toBeInViewport();
  await expect.poll(loads).toBe(before + 1);
});

test('readers also stay where they are when they mark what an event is about', async ({
  page,
  open,
  show,
  asked,
}) => {
  await open();
  await openFeed(page);
  const field = page.getByTestId('FeedView').getByRole('textbox').nth(3);
  await field.scrollIntoViewIfNeeded();
  const count = async (path: string) => (await asked()).filter(each => each.path === path).length;
  // The first load has to be counted before anything is marked. Otherwise the 1 at the end could
  // stand for a later one.
  await expect.poll(() => count('timeline/feed')).toBe(1);
  await show('EpisodePagePage', {id: 10_014});
  await page.getByRole('button', {name: 'I watched this episode'}).click();
  await expect.poll(() => count('episodes/watched')).toBe(1);
  await page.clock.fastForward(3000);
  await page.evaluate(() => tellvantis.goBack());
  await page.clock.fastForward(1000);
  await expect(field).toBeInViewport();
  expect(await count('timeline/feed')).toBe(1);

  // The next time, they see what is new.
  await page.getByTestId('ProfilePage_tab').click();
  await openFeed(page);
  await expect.poll(() => count('timeline/feed')).toBe(2);
  await expect(page.getByTestId('FeedView').getByRole('textbox').first()).toBeInViewport();
});

test('a picture that the member uncovers stays so, and the others stay covered', async ({page, open}) => {
  await open();
  await openFeed(page);
  const cover = page.getByRole('button', {name: 'Display image?'});
  const covered = page.getByTestId(/^Event_/).filter({has: cover});
  await expect(async () => {
    await scroll(page, 400);
    expect(await covered.count()).toBeGreaterThan(1);
  }).toPass();
  // The names of the two events are noted now, because `covered` is searched anew at each use and
  // loses an event once its picture is uncovered.
  const [uncovered = '', other = ''] = await covered.evaluateAll(events =>
    events.map(event => event.dataset.testid),
  );
  await page.getByTestId(uncovered).locator(cover).click();
  await expect(page.getByTestId(uncovered).locator(cover)).toBeHidden();

  // An event that is merely scrolled out of view still counts as visible, so this goes on until it
  // is no longer rendered. What was uncovered then has to be remembered outside of it. The short
  // timeout keeps each round brief.
  await expect(async () => {
    await scroll(page, 3000);
    await expect(page.getByTestId(uncovered)).toBeHidden({timeout: 200});
  }).toPass();
  await scroll(page, -20_000);
  await expect(async () => {
    await scroll(page, 400);
    await expect(page.getByTestId(other).locator(cover)).toBeAttached({timeout: 200});
  }).toPass();
  // The event has to be there first, since a cover is also hidden when its whole event is missing.
  await expect(page.getByTestId(uncovered)).toBeAttached();
  await expect(page.getByTestId(uncovered).locator(cover)).toBeHidden();
});

test('an event that can’t be had is tried again, and one that no longer exists isn’t', async ({
  page,
  open,
  show,
  setRules,
}) => {
  await open();
  const view = page.getByTestId('TimelineSingleView');
  const again = page.getByRole('button', {name: 'Retry'});
  // The first answer fails and offers Retry. The rule is then spent, and the service itself
  // answers for an event it doesn't have.
  await setRules([{path: 'timeline/event', status: 500, times: 1}]);
  await show('TimelineSinglePage', {eventId: 999_999});
  await again.click();
  await expect(view.getByText('This page no longer exists.')).toBeVisible();
  await expect(again).toBeHidden();
});

test.describe('in French', () => {
  test.use({accounts: ['lea'], locale: 'fr-FR'});

  test('a vote that the service refuses can be sent again, and shows the results', async ({
    page,
    open,
    show,
    setRules,
  }) => {
    await open();
    await show('PollListPage');
    const answer = page.getByRole('radio', {name: 'Une longue'});
    const vote = page.getByRole('button', {name: 'Participer au sondage'}).first();
    await setRules([{path: 'polls/answer', ...refused, times: 1}]);
    await answer.click();
    // The wait is set up before the press and ended after it, so that the button and the choice
    // are looked at once the refusal has arrived.
    const answered = page.waitForResponse(/polls\/answer/);
    await vote.click();
    await answered;
    await expect(vote).toBeEnabled();
    await expect(answer).toBeChecked();
    await vote.click();
    // Matches a share such as `Une longue (42,5 %)`. `\s` also takes the no-break space that
    // French puts before the sign.
    await expect(page.getByTestId('PollListView').getByLabel(/^Une longue \([\d,]+\s%\)$/)).toBeVisible();
    await expect(answer).toBeHidden();
  });
});
