/*
 * Follows comments from the field to the service and back: written, refused, corrected, removed,
 * answered from a message, and typed under the events of a feed. Most steps look at the screen,
 * but whether something was sent twice is read from the requests in `asked`. `field` and `press`
 * find things by the names a member sees, so the tests depend on the English texts. The first two
 * tests share `SHOW` as the page they open.
 */
import {expect, test} from './test';
import {field, press, scrollTo} from './touches';

test.use({accounts: ['ada']});

/** "The Tidewater Ledger". */
const SHOW = {id: 1, wrapperType: 'show', title: 'Comments'} as const;

test('a comment survives a failure, is corrected without a double, and removed', async ({
  page,
  open,
  show,
  setRules,
  asked,
}) => {
  await open();
  await show('ShowWrapperPage', {...SHOW, mediaType: 'comments'});
  await field(page, 'Add a comment…').fill('The harbour master did it.');
  // The switch marks the text as a spoiler. It goes out between `[spoiler]` and `[/spoiler]`, as
  // the requests at the end show, and is covered on the page.
  await page.getByRole('switch').click();
  // `times: 1` spends the rule on the first attempt, so the second press of Send gets through
  // without the rules being cleared.
  await setRules([{method: 'POST', path: 'comments/comment', status: 500, times: 1}]);
  await press(page, 'Send');
  await press(page, 'Cancel');

  // The text waits for the member, on whatever page they are meanwhile.
  await press(page, 'Back');
  await show('ShowWrapperPage', {...SHOW, mediaType: 'comments'});
  await expect(field(page, 'Add a comment…')).toHaveValue('The harbour master did it.');
  await press(page, 'Send');
  // The comment is there but covered. Its text must not be readable until the cover is tapped.
  await expect(page.getByText('The harbour master did it.')).toBeHidden();
  await page.getByText('(Spoiler, tap to show the comment)').first().click();
  await expect(page.getByText('The harbour master did it.')).toBeVisible();

  // The newest comes first, before others of hers.
  await page.getByRole('button', {name: 'Edit: ada'}).first().click();
  // The keyboard comes, and the caret goes to the end of the text.
  await expect(field(page, 'Edit the comment')).toBeFocused();
  await field(page, 'Edit the comment').fill('The harbour master did not.');
  await press(page, 'Send');
  // The page of the comment has a field for answers too. It has to be empty, or the correction
  // would wait there to be sent again as an answer.
  await expect(field(page, 'Reply to the comment')).toHaveValue('');
  await press(page, 'Delete: ada');
  await press(page, 'Yes');
  await expect(page.getByRole('heading', {name: 'Comments', exact: true})).toBeVisible();
  await expect(page.getByText('The harbour master did not.')).toHaveCount(0);

  // Keeps what changes a comment and leaves out the reading. A correction is a POST like a new
  // comment. The four entries are the refused attempt, its repetition, the correction and the
  // removal, which carries no text.
  const changes = async () =>
    (await asked())
      .filter(({method, path}) => method !== 'GET' && path === 'comments/comment')
      .map(({method, query}) => [method, query.text]);
  await expect.poll(changes).toEqual([
    ['POST', '[spoiler]The harbour master did it.[/spoiler]'],
    ['POST', '[spoiler]The harbour master did it.[/spoiler]'],
    ['POST', '[spoiler]The harbour master did not.[/spoiler]'],
    ['DELETE', undefined],
  ]);
});

test('a message about a comment leads to its answers, and to the title', {tag: '@road'}, async ({
  page,
  open,
  show,
}) => {
  await open();
  // The wait begins before the page opens, since an answer that came earlier would be missed.
  const answered = page.waitForResponse(/comments\/comments/);
  await show('ShowWrapperPage', {...SHOW, mediaType: 'comments'});
  const {comments} = await (await answered).json();
  // The message names a comment that the service really has, and the same show as `SHOW`.
  const data = {
    type: 'comment',
    ref_id: comments[0].id,
    payload: {type: 'show', type_id: 1, title: 'Ledger'},
  };
  await page.evaluate(message => tellvantis.openPush(message), {body: 'A comment', data});

  await field(page, 'Reply to the comment').fill('So do I, @ben.');
  await press(page, 'Send');
  await expect(page.getByRole('link', {name: '@ben'}).last()).toBeVisible();
  await press(page, 'Visit the show’s page');
  await expect(page.getByRole('tab', {name: 'Seasons'})).toBeVisible();
});

test('under an event in the feed, an answer begins with the name of the one who is answered', async ({
  page,
  open,
}) => {
  await open();
  await page.getByRole('tab', {name: 'News feed'}).click();
  const event = page.getByTestId('FeedView');
  const reply = event.getByRole('button', {name: 'Reply'}).first();
  await (await scrollTo(event, reply)).click();
  await expect(page.locator('textarea:focus')).toHaveValue(/^@\S+ $/);
});

test('the keyboard leaves the field in sight under what a member did, with what covers a spoiler', async ({
  page,
  open,
  show,
}) => {
  await open();
  await show('MemberWrapperPage', {userId: 102, mediaType: 'feed'});
  const last = page.getByRole('textbox').nth(1);
  await last.scrollIntoViewIfNeeded();
  await last.focus();
  await page.evaluate(() => tellvantis.showKeyboard(500));
  await expect
    .poll(async () => {
      // The lower edge of the switch is its top plus its height. With a screen of 844 and a
      // keyboard of 500 it has to lie above 344: a switch at 300 that is 30 high ends at 330 and
      // passes. It is polled, because the page may still be moving.
      const {y = 0, height = 0} = (await page.getByRole('switch').boundingBox()) ?? {};
      return y + height;
    })
    .toBeLessThan((page.viewportSize()?.height ?? 0) - 500);
});
