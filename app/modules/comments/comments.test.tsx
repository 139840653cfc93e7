import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openDrafts} from '#/app/services/drafts';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import {doAddComment} from '#/sdk/comments/actions';
import type {Comment} from '#/sdk/comments/types';
import {ada, openSdk} from '#/sdk/testing';
import {getEvent} from '#/sdk/timelines/selectors';
import type {TimelineEvent} from '#/sdk/timelines/types';
import type {Rule} from '#/service/control';
import {CommentItemPage} from './CommentItemPage';
import {CommentsListPage} from './CommentsListPage';
import {editComment, sendFrom} from './drafts';
import {TimelineComments} from './TimelineComments';

const ben = 102;
const broken: Rule = {method: 'POST', path: 'comments/comment', status: 0, times: 1};

async function signIn(...rules: Rule[]) {
  await AppStore.dispatch({type: 'USER_LOGOUT'});
  const sdk = await openSdk(...rules);
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  await handle('members').doFetchUser();
  /** The comments that the service was sent, and what was asked of it. */
  const sent = async (method = 'POST') =>
    (await sdk.asked())
      .filter(({path, ...each}) => path === 'comments/comment' && each.method === method)
      .map(({query}) => query);
  return {...sdk, sent};
}

/** Dialogs write their buttons in capitals on Android. */
const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', {name: new RegExp(`^${name}$`, 'i')}));
const field = (label = 'Add a comment…') => screen.findByLabelText(label);
const write = async (text: string, label?: string) => fireEvent.changeText(await field(label), text);

test('what was written stays covered and in its field until the service has it, also when the page closes', async () => {
  const {sent} = await signIn(broken);
  openScreen(CommentsListPage, {id: ben});
  await write('He was\nthe butler');
  fireEvent.press(screen.getByRole('switch'));
  await press('Send');
  await screen.findByText('An error occurred while sending your message.');
  await press('Cancel');
  screen.unmount();

  openScreen(CommentsListPage, {id: ben});
  expect((await field()).props.value).toBe('He was\nthe butler');
  await press('Send');
  await waitFor(async () => expect((await field()).props.value).toBe(''));
  fireEvent.press(await screen.findByText('(Spoiler, tap to show the comment)'));
  expect(screen.getByText(/ He was the butler$/)).toBeOnTheScreen();
  const text = '[spoiler]He was\nthe butler[/spoiler]';
  expect(await sent()).toMatchObject([{text}, {text}]);
});

function openAgain() {
  screen.unmount();
  openScreen(CommentsListPage, {id: ben});
}

test.each([
  ['was to be sent again', () => press('Retry')],
  ['was read since', () => press('Cancel').then(openAgain)],
  [
    'was on its way when the app ended',
    () => {
      openDrafts(ada.userId);
      return press('Cancel').then(openAgain);
    },
  ],
])('a comment that arrived without an answer stands there once: it %s', async (_, goOn) => {
  const {sent} = await signIn(broken);
  openDrafts(ada.userId);
  openScreen(CommentsListPage, {id: ben});
  await write('Once');
  await press('Send');
  await screen.findByText('An error occurred while sending your message.');
  const unheard = async (action: unknown) => action as never;
  await doAddComment({kind: 'member', id: ben, text: 'Once'})(unheard, AppStore.getState);
  await goOn();
  await screen.findByText(/ Once$/);
  await waitFor(async () => expect((await field()).props.value).toBe(''));
  expect(await sent()).toHaveLength(2);
});

test('a comment that didn’t arrive is sent again, also if the same was said before', async () => {
  const {sent, answer} = await signIn();
  await handle('comments').doAddComment({kind: 'member', id: ben, text: 'Again'});
  await answer([broken]);
  openScreen(CommentsListPage, {id: ben});
  await write('Again');
  await press('Send');
  await press('Cancel');
  openAgain();
  await screen.findByText(/ Again$/);
  expect((await field()).props.value).toBe('Again');
  await press('Send');
  await waitFor(() => expect(screen.getAllByText(/ Again$/)).toHaveLength(2));
  expect(await sent()).toHaveLength(3);
});

test('what comes from elsewhere goes ahead of what is being written, and after what is on its way', async () => {
  const {sent} = await signIn(broken);
  const below = {kind: 'member', id: ben} as const;
  openScreen(CommentsListPage, {id: ben});
  await write('First');
  await press('Send');
  const second = sendFrom(below, 'Second');
  await press('Retry');
  expect(await second).toBe(true);
  await write('Half a thought');
  expect(await sendFrom(below, 'Third')).toBe(true);
  await waitFor(async () => expect((await field()).props.value).toBe('Half a thought'));
  expect((await sent()).map(({text}) => text)).toEqual(['First', 'First', 'Second', 'Third']);
});

test('the second tap on “Send” doesn’t open the comment that has slid under the finger', async () => {
  await signIn();
  await handle('comments').doAddComment({kind: 'member', id: ben, text: 'Before'});
  const {where} = openScreen(CommentsListPage, {id: ben});
  const before = await screen.findByText(/ Before$/);
  await write('After');
  const tap = (timestamp: number) => ({nativeEvent: {timestamp, pageX: 360, pageY: 420}});
  fireEvent.press(screen.getByRole('button', {name: 'Send'}), tap(5000));
  fireEvent.press(before, tap(5200));
  expect(where()?.name).toBe('CommentsListPage');
  fireEvent.press(before, tap(6000));
  expect(where()?.name).toBe('CommentItemPage');
});

test('what a change interrupted outlives the app also while the change has no text', async () => {
  await signIn();
  openDrafts(ada.userId);
  openScreen(CommentsListPage, {id: ben});
  await write('Half a thought');
  editComment({kind: 'member', id: ben}, {id: 1, text: 'Old'} as Comment);
  await write('', 'Edit the comment');
  openDrafts(ada.userId);
  expect((await field()).props.value).toBe('Half a thought');
  await write('');
});

test('readers who aren’t signed in are asked to', async () => {
  await openSdk();
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
  const {where} = openScreen(CommentsListPage, {id: ben});
  fireEvent.press((await screen.findAllByRole('button', {name: /^Reply: /}))[0] as never);
  expect(where()?.name).toBe('WelcomePage');
  expect(screen.queryByLabelText('Add a comment…')).toBeNull();
});

test('a change that failed stays a change, and then gives way to what it interrupted', async () => {
  const {sent, answer} = await signIn();
  const posted = await handle('comments').doAddComment({kind: 'member', id: ben, text: 'Frist'});
  const id = posted?.payload.comment.id ?? 0;
  openScreen(CommentItemPage, {id});
  await write('Half a thought', 'Reply to the comment');
  await press('Edit: ada');
  await press('Yes');
  await write('First', 'Edit the comment');
  // It goes on.
  await press('Edit: ada');
  await press('Yes');
  fireEvent(await field('Edit the comment'), 'blur');
  await answer([broken]);
  await press('Send');
  await press('Retry');

  await screen.findByText(/First/);
  expect((await field('Reply to the comment')).props.value).toBe('Half a thought');
  const change = {edit_id: `${id}`, type: 'member', text: 'First'};
  expect((await sent()).slice(1)).toEqual([change, change]);
});

test('where comments are closed, members can only change their own', async () => {
  const {answer} = await signIn();
  const posted = await handle('comments').doAddComment({kind: 'member', id: ben, text: 'The last word'});
  const comments = posted && [posted.payload.comment];
  await answer([{path: 'comments/comments', body: {comments, status: 'closed'}}]);
  openScreen(CommentsListPage, {id: ben});
  await screen.findByText('Closed comments.');
  expect(screen.queryByLabelText('Reply: ada')).toBeNull();
  screen.unmount();

  openScreen(CommentItemPage, {id: posted?.payload.comment.id ?? 0});
  await screen.findByText('Closed comments.');
  expect(screen.queryByLabelText('Reply to the comment')).toBeNull();
  await press('Edit: ada');
  await press('Yes');
  await field('Edit the comment');
});

test('a comment that can’t be removed shows again, and the member is told', async () => {
  const no = {status: 400, body: {errors: [{code: 4001, text: 'No.'}]}};
  const {sent} = await signIn({method: 'DELETE', path: 'comments/comment', ...no, times: 1});
  await handle('comments').doAddComment({kind: 'member', id: ben, text: 'Better not'});
  openScreen(CommentsListPage, {id: ben});
  await screen.findByText(/Better not/);
  await press('Delete: ada');
  await press('Yes');
  expect(screen.queryByText(/Better not/)).toBeNull();
  await press('OK');
  await screen.findByText(/Better not/);
  await press('Delete: ada');
  await press('Yes');
  await waitFor(async () => expect(await sent('DELETE')).toHaveLength(2));
  expect(screen.queryByText(/Better not/)).toBeNull();
});

/** From the first to the last id. Some can't be used. */
const page = (first: number, last: number, ...broken: number[]): Rule => {
  const comments = Array.from({length: last - first + 1}, (_, place): Comment | null => {
    const id = first + place;
    if (broken.includes(id)) return null;
    const of = {type: 'sondage', ref_id: 9, inner_id: id, replies: 0} as const;
    return {...of, id, user_id: ben, login: 'ben', text: `Number ${id}.`, date: '2026-03-09 20:00:00'};
  });
  return {method: 'GET', path: 'comments/comments', body: {comments}, times: 1};
};

/** As the feed shows it. */
function Event() {
  const event = useSelector(state => getEvent(state, {eventId: 9}));
  return <TimelineComments of={{kind: 'event', id: 9}} count={event?.comments} />;
}

test('a comment on an event still stands there when its row comes back', async () => {
  const {body} = page(1, 3);
  const [first, second, third] = (body as {comments: Comment[]}).comments.map(comment => ({
    ...comment,
    type: 'event' as const,
  }));
  await signIn({method: 'POST', path: 'comments/comment', body: {comment: {...third, text: 'Mine'}}});
  const event = {id: 9, comments: 2, comments_by_user: 0, first_comments: [first, second]} as TimelineEvent;
  await AppStore.dispatch({type: 'FETCH_TIMELINE_EVENT', payload: {eventId: 9, event}});
  openScreen(Event);
  await write('Mine');
  await press('Send');
  await waitFor(async () => expect((await field()).props.value).toBe(''));
  screen.unmount();
  openScreen(Event);
  expect(screen.getAllByText(/Number|Mine/)).toHaveLength(3);
  expect(screen.queryByRole('button', {name: 'Display more comments'})).toBeNull();
});

const CoveredEvent = () => <TimelineComments of={{kind: 'event', id: 9}} count={0} isSpoiler isSingle />;

test('the page of an event that may spoil has the answers that came since, behind a button', async () => {
  await signIn({path: 'comments/comments', status: 500, times: 1}, page(1, 3));
  const event = {id: 9, comments: 0, comments_by_user: 0, first_comments: [] as Comment[]} as TimelineEvent;
  await AppStore.dispatch({type: 'FETCH_TIMELINE_EVENT', payload: {eventId: 9, event}});
  openScreen(CoveredEvent);
  await press('Display more comments');
  const button = await screen.findByRole('button', {name: 'Display 3 comments'});
  expect(screen.queryByText(/Number/)).toBeNull();
  fireEvent.press(button);
  expect(await screen.findAllByText(/Number/)).toHaveLength(3);
});

const Poll = () => <TimelineComments of={{kind: 'poll', id: 9}} count={12} isSpoiler canSubscribe />;

test('a poll’s comments wait for a touch, and an own one doesn’t hide those that are still to come', async () => {
  const {asked} = await signIn(page(1, 4), page(4, 10), page(11, 12));
  await AppStore.dispatch({type: 'FILTER_COMMENTS_ORDER', payload: 'FILTER_COMMENTS_OLD'});
  openScreen(Poll);
  const button = await screen.findByRole('button', {name: 'Display 12 comments'});
  expect(screen.queryByText(/Number/)).toBeNull();
  fireEvent.press(button);
  await screen.findByText(/Number 10/);

  await write('Mine');
  await press('Send');
  await screen.findByText(/Mine/);
  await press('Display more comments');
  await screen.findByText(/Number 12/);
  expect(screen.getAllByText(/Number/)).toHaveLength(12);
  expect(screen.queryByRole('button', {name: 'Display more comments'})).toBeNull();
  const reads = (await asked()).filter(({path}) => path === 'comments/comments');
  expect(reads.map(({query}) => [query.nbpp, query.since_id])).toEqual([
    ['4', undefined],
    ['7', '3'],
    ['10', '10'],
  ]);
});

test('comments that can’t be used don’t end the list, wherever they stand', async () => {
  const lost = [21, 22, 23, 24, 25, 26, 27, 28, 29, 30];
  const {asked} = await signIn(
    page(1, 4, 2),
    page(5, 11, 7, 11),
    page(11, 20, 11),
    page(21, 30, ...lost),
    page(21, 35, ...lost),
  );
  openScreen(Poll);
  await press('Display 12 comments');
  await screen.findByText(/Number 10/);
  await press('Display more comments');
  await screen.findByText(/Number 20/);
  await press('Display more comments');
  await screen.findByText(/Number 35/);
  expect(screen.getAllByText(/Number/)).toHaveLength(22);
  expect(screen.queryByRole('button', {name: 'Display more comments'})).toBeNull();
  const reads = (await asked()).filter(({path}) => path === 'comments/comments');
  expect(reads.map(({query}) => [query.nbpp, query.since_id])).toEqual([
    ['4', undefined],
    ['7', '4'],
    ['10', '10'],
    ['10', '20'],
    ['20', '20'],
  ]);
});
