/*
 * Checks when the app asks its members something: to rate an episode, to review a show, to name
 * their platforms. Most tests first make the member look new by clearing the app's stored state,
 * which must happen before the page opens. Answers are then followed over reloads and in the log
 * of requests. The last test measures the review page instead, with large letters and the keyboard
 * shown.
 */
import type {Locator, Page} from '@playwright/test';
import {expect, test} from './test';

test.use({accounts: ['ada']});

/** The member has never come to their episodes. */
async function isNew(page: Page) {
  await page.addInitScript(() => {
    // This runs at each load, but the mark outlives a reload in the same tab. So the state is
    // cleared once only, and an answer given before a reload is still known after it.
    if (sessionStorage.getItem('isNew')) return;
    sessionStorage.setItem('isNew', 'true');
    localStorage.removeItem('app/persist:root');
  });
}
const toWatch = (page: Page) => page.getByTestId('EpisodesListPage_tab');

test('a member rates what they watched, and a comment that the service refuses stays', {
  tag: '@road',
}, async ({page, open, asked, setRules}) => {
  await isNew(page);
  await open();
  await toWatch(page).click();
  await page.getByTestId('Rating_OK_action').click();
  const field = page.getByRole('textbox', {name: 'Add a comment…'}).first();
  const send = page.getByRole('button', {name: 'Send'}).first();
  // Refuses just the comment, so that rating still works.
  await setRules([{path: 'comments/comment_event', status: 400, body: {errors: [{code: 1, text: 'No.'}]}}]);
  await field.fill('The boat!');
  await send.click();
  const comments = async () => (await asked()).filter(({path}) => path === 'comments/comment_event').length;
  // Exactly one request must have gone out before the message is closed; the text has to survive
  // its refusal.
  await expect.poll(comments).toBe(1);
  await page.getByRole('button', {name: 'OK', exact: true}).click();
  await expect(field).toHaveValue('The boat!');
  // An empty list lifts the refusal, and the same text can be sent without typing it again.
  await setRules([]);
  await send.click();
  await expect(page.getByRole('textbox', {name: 'Comment sent!'})).toHaveValue('');
  // On the episode's page it stands only if the member wishes.
  expect((await asked()).filter(({path}) => path === 'comments/comment')).toEqual([]);

  for (const card of [0, 1, 2]) {
    await page.getByRole('radio', {name: '4 / 5'}).nth(card).click();
    // The wheel needs the mouse over the cards. Turning it 390 sideways brings up the next card
    // for the next round.
    await page.mouse.move(195, 560);
    await page.mouse.wheel(390, 0);
  }
  const notes = async () =>
    (await asked()).filter(({path, method}) => path === 'episodes/note' && method === 'POST').length;
  // One rating for each of the three cards; more requests than that do no harm here.
  await expect.poll(notes).toBeGreaterThanOrEqual(3);
});

test('closing the first question answers it, and a finished show is asked about after its review', async ({
  page,
  open,
  show,
}) => {
  await isNew(page);
  await open();
  await toWatch(page).click();
  const question = page.getByTestId('Rating_OK_action');
  await expect(question).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  await page.reload();
  await toWatch(page).click();
  // Something of the list must be drawn first, or the question would be hidden simply because
  // nothing is there yet.
  await expect(page.getByRole('checkbox').first()).toBeVisible();
  await expect(question).toBeHidden();

  await show('EpisodePagePage', {id: 20_008});
  await page.getByRole('button', {name: 'I watched this episode', exact: true}).click();
  await expect(page.getByRole('heading', {name: 'Add a review'})).toBeVisible();
  const finished = page.getByText('What did you think of this show?');
  // The two questions come one after the other: this one has to wait until the review is
  // confirmed.
  await expect(finished).toBeHidden();
  await page.getByRole('button', {name: 'Confirm'}).click();
  await expect(finished).toBeVisible();
});

test('whoever says no is left alone', async ({page, open, show}) => {
  await isNew(page);
  await open();
  await toWatch(page).click();
  await page.getByTestId('RatingEpisodesModale_neverButton').click();
  await show('EpisodePagePage', {id: 10_011});
  const watched = page.getByRole('button', {name: 'I watched this episode', exact: true});
  await watched.click();
  // Once the episode is marked, a review would be due, so its absence means something.
  await expect(watched).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('heading', {name: 'Add a review'})).toBeHidden();
});

test('nobody is asked about platforms while the service has none to show', async ({
  page,
  open,
  show,
  setRules,
}) => {
  test.slow(); // The app starts three times.
  // Set again at each load, before the app starts, so the reloads below keep it.
  await page.addInitScript(() => localStorage.setItem('app/@ENABLE_PLATFORMS_FEATURE_CHECK', 'true'));
  const question = page.getByRole('dialog', {
    name: 'Add your preferred platforms for a better recommendation!',
  });
  async function waitForQuestion() {
    await toWatch(page).click();
    // The wait begins before the clock runs, since the request may go out while it does. Only
    // after the answer can a hidden question be told from one that is still to come.
    const answer = page.waitForResponse(/platforms\/services/);
    await page.clock.runFor(5000);
    await answer;
  }
  // Set before the page opens, so that even the first request for platforms fails.
  await setRules([{path: 'platforms/services', status: 500}]);
  await open();
  await waitForQuestion();
  await expect(question).toBeHidden();
  await setRules([]);

  // Nor while they read something else. It is still due then.
  await page.reload();
  await toWatch(page).click();
  await show('ShowPagePage', {showId: 1});
  // Twice the time that the question is otherwise given, and still it must not appear over another
  // page.
  await page.clock.runFor(10_000);
  await expect(question).toBeHidden();
  await page.reload();
  await waitForQuestion();
  await expect(question).toBeVisible();
});

test('the bar over the keyboard hides nothing of a review, however large its letters are', async ({
  page,
  open,
  show,
}) => {
  await open();
  // The app's own sizes would win without the marks of importance.
  await page.addStyleTag({content: '[dir=auto] {font-size: 32px !important; line-height: 38px !important}'});
  await show('AddReviewPage', {type: 'movie', id: 3, title: 'Every Third Tuesday'});
  const field = page.getByRole('textbox', {name: 'Add a review'});
  await field.focus();
  await page.evaluate(() => tellvantis.showKeyboard());
  const bar = page.getByText(/^Use the/);
  // The lower edge of a part, measured from the top of the screen: at y 100 with a height of 40 it
  // is 140.
  const endOf = async (part: Locator) => {
    const {y = 0, height = 0} = (await part.boundingBox()) ?? {};
    return y + height;
  };
  // The bar must end above the lowest 336 pixels. On a screen 800 high that means above 464.
  await expect.poll(() => endOf(bar)).toBeLessThan((page.viewportSize()?.height ?? 0) - 336);
  // The field's lower edge minus the bar's upper edge: 400 less 420 is -20, so the field ends
  // above the bar; 0 or more would mean that they touch or overlap.
  await expect.poll(async () => (await endOf(field)) - ((await bar.boundingBox())?.y ?? 0)).toBeLessThan(0);
});
