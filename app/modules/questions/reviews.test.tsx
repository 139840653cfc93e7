import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openDrafts} from '#/app/services/drafts';
import {endQuestion, isAsking} from '#/app/services/questions';
import type {ScreenProps} from '#/app/services/routes';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import {doAddComment, doCommentSpecificEvent} from '#/sdk/comments/actions';
import type {Show} from '#/sdk/shows/types';
import {ada, openSdk} from '#/sdk/testing';
import type {Rule} from '#/service/control';
import {CommentField} from '../comments/CommentField';
import {AddReviewPage} from '../ratings/AddReviewPage';
import {EpisodeCards} from './cards/EpisodeCards';
import {ShowCard, ShowCards} from './cards/ShowCards';
import {Invitation} from './Invitation';

/** What the service was told, in order: "movies/note 3". */
async function open(...rules: Rule[]) {
  const {asked} = await openSdk(...rules);
  return async () =>
    (await asked())
      .filter(({method}) => method === 'POST')
      .map(({path, query}) => [path, query.type, query.note ?? query.text].filter(Boolean).join(' '));
}
const rate = (note: number) => fireEvent.press(screen.getByRole('radio', {name: `${note} / 5`}));

test('stars count at once, and a comment is covered and published as the member wishes', async () => {
  const told = await open();
  const {where} = openScreen(AddReviewPage, {type: 'movie', id: 3, title: 'Every Third Tuesday'});
  rate(3);
  await screen.findByText('Note sent!');
  rate(5);
  await screen.findByText('Note updated!');
  const field = screen.getByPlaceholderText('Add a review…');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'Great ending ');
  fireEvent(screen.getByLabelText(/^Use the \[spoiler\] tag/), 'valueChange', true);
  screen.getByLabelText(/^\[Spoiler\] tag enabled/);
  fireEvent(field, 'blur');
  fireEvent(screen.getByLabelText('Publish the comment on the live feed'), 'valueChange', true);
  fireEvent.press(screen.getByRole('button', {name: /^confirm$/i}));

  expect(where()?.name).toBe('Connected');
  const text = '[spoiler]Great ending[/spoiler]';
  await waitFor(async () =>
    expect(await told()).toEqual([
      'movies/note 3',
      'movies/note 5',
      `comments/comment movie ${text}`,
      `comments/comment_event film_add ${text}`,
    ]),
  );
});

const Finished = () => <ShowCard show={{id: 3, title: 'Second Breakfast Club', status: 'Ended'} as Show} />;

test.each([
  ['retry', 2],
  ['cancel', 1],
])(
  'a comment on an archived show joins that in the feed, and is said to stand on its page once it does: %s',
  async (choice, times) => {
    const told = await open({path: 'comments/comment', status: 500, times: 1});
    await handle('shows').doAddShowArchive({showId: 3});
    openScreen(Finished);
    fireEvent.changeText(screen.getByLabelText('Add a comment…'), 'The boat!');
    fireEvent(screen.getByLabelText('Publish the comment on the show’s page'), 'valueChange', true);
    fireEvent.press(screen.getByRole('button', {name: 'Send'}));
    fireEvent.press(await screen.findByRole('button', {name: RegExp(`^${choice}$`, 'i')}));
    await screen.findByPlaceholderText('Comment sent!');
    expect(screen.queryAllByText('Comment sent!')).toHaveLength(times - 1);
    expect(await told()).toEqual([
      'shows/archive',
      'comments/comment_event archive The boat!',
      ...Array(times).fill('comments/comment show The boat!'),
    ]);
    screen.unmount();
    await handle('shows').doRemoveShowArchive({showId: 3});
  },
);

test('a comment on a show that was only finished stands on its page', async () => {
  const told = await open();
  openScreen(Finished);
  fireEvent.changeText(screen.getByLabelText('Add a comment…'), 'The boat!');
  fireEvent.press(screen.getByRole('button', {name: 'Send'}));
  await screen.findByPlaceholderText('Comment sent!');
  expect(await told()).toEqual(['comments/comment show The boat!']);
});

/** As in the app, the page is still there while it moves away. */
const Leaving = ({navigation, ...props}: ScreenProps<'AddReviewPage'>) => (
  <AddReviewPage {...props} navigation={{...navigation, goBack: () => undefined} as typeof navigation} />
);

test('an iPhone corrects the last word of a review when that has gone, which leaves nothing behind', async () => {
  const told = await open();
  openDrafts(ada.userId);
  const title = {type: 'movie', id: 4, title: 'The Long Ferry'} as const;
  const field = () => screen.getByPlaceholderText('Add a review…');
  openScreen(Leaving, title);
  fireEvent.changeText(field(), 'What a baot');
  fireEvent.press(screen.getByRole('button', {name: /^confirm$/i}));
  fireEvent.changeText(field(), 'What a boat');
  await waitFor(async () => expect(await told()).toContain('comments/comment movie What a baot'));
  screen.unmount();
  openScreen(AddReviewPage, title);
  expect(field().props.value).toBe('');
  screen.unmount();
});

const BelowTheMovie = () => <CommentField field={{kind: 'movie', id: 4}} />;

test('a review that is left is there when its page opens again, and one that can’t be sent below the comments', async () => {
  const told = await open({path: 'comments/comment', status: 500, times: 1});
  openDrafts(ada.userId);
  const title = {type: 'movie', id: 4, title: 'The Long Ferry'} as const;
  const field = () => screen.getByPlaceholderText('Add a review…');
  openScreen(AddReviewPage, title);
  fireEvent.changeText(field(), 'What a');
  screen.unmount();
  openScreen(AddReviewPage, title);
  expect(field().props.value).toBe('What a');
  fireEvent.changeText(field(), 'What a boat!');
  fireEvent.press(screen.getByRole('button', {name: /^confirm$/i}));
  const cancel = await screen.findByRole('button', {name: /^cancel$/i});
  // The app ends before that is answered.
  openDrafts(ada.userId);
  fireEvent.press(cancel);
  screen.unmount();
  openScreen(AddReviewPage, title);
  expect(field().props.value).toBe('');
  screen.unmount();

  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  openScreen(BelowTheMovie);
  expect(screen.getByLabelText('Add a comment…').props.value).toBe('What a boat!');
  fireEvent.press(screen.getByRole('button', {name: 'Send'}));
  // Nobody wished it on the feed.
  await waitFor(async () =>
    expect(await told()).toEqual(Array(2).fill('comments/comment movie What a boat!')),
  );
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
});

test.each([
  ['joins the feed', true],
  ['stands on the show’s page', false],
])('a card’s comment that arrived without an answer isn’t sent again: it %s', async (_, isInFeed) => {
  await AppStore.dispatch({type: 'USER_LOGOUT'});
  const told = await open({path: 'comments/*', method: 'POST', status: 500, times: 1});
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  await handle('members').doFetchUser();
  if (isInFeed) await handle('shows').doAddShowArchive({showId: 3});
  openScreen(Finished);
  const send = () => fireEvent.press(screen.getByRole('button', {name: 'Send'}));
  fireEvent.changeText(screen.getByLabelText('Add a comment…'), 'Only once');
  send();
  fireEvent.press(await screen.findByRole('button', {name: /^ok$/i}));
  const comment = isInFeed
    ? doCommentSpecificEvent({type: 'archive', element_id: 3, text: 'Only once'})
    : doAddComment({kind: 'show', id: 3, text: 'Only once'});
  await comment(async action => action as never, AppStore.getState);
  send();
  await screen.findByPlaceholderText('Comment sent!');
  expect((await told()).filter(what => what.endsWith('Only once'))).toHaveLength(2);
  screen.unmount();
  if (isInFeed) await handle('shows').doRemoveShowArchive({showId: 3});
});

const Unrated = () => <ShowCards isAll onClose={() => {}} />;

test('a card says that its comment was refused, and comes back with it though the show is rated', async () => {
  const refusal = {status: 400, body: {errors: [{code: 1, text: 'No.'}]}};
  await open({path: 'comments/comment', ...refusal}, {path: 'shows/unrated', body: {shows: [], total: 0}});
  openScreen(Finished);
  rate(4);
  await screen.findByText('Note sent!');
  fireEvent.changeText(screen.getByLabelText('Add a comment…'), 'The end!');
  fireEvent.press(screen.getByRole('button', {name: 'Send'}));
  await screen.findByText('An error occurred while sending your message.');
  fireEvent.press(screen.getByRole('button', {name: /^ok$/i}));
  screen.unmount();

  openScreen(Unrated);
  expect((await screen.findByLabelText('Add a comment…')).props.value).toBe('The end!');
  expect(screen.getByRole('radio', {name: '4 / 5'})).toBeChecked();
});

const AllEpisodes = () => <EpisodeCards isAll onClose={() => {}} />;

test('a first page that is a single season is followed by the next one', async () => {
  const show = {id: 1, title: 'The Tidewater Ledger'};
  const page = (season: number, length: number) => ({
    path: 'episodes/unrated',
    body: {
      total: 101,
      episodes: Array.from({length}, (_, id) => ({id: 100 * season + id, season, episode: id + 1, show})),
    },
  });
  await open({...page(1, 100), times: 1}, page(2, 1));
  openScreen(AllEpisodes);
  await screen.findByText(/^Season 1 - episodes 1 to 100$/);
  await waitFor(() => expect(screen.getAllByLabelText('Add a comment…').length).toBe(2));
});

const Welcome = () => <Invitation to="welcome" onClose={then => then?.()} />;
const today = new Date().toDateString();

test.each([
  ['nothing', {total: 0, day: today}, false],
  ['something', {total: 3, day: today}, true],
  ['nothing yesterday', {total: 0, day: ''}, true],
  ['nobody knows what', null, true],
])('whoever wants to rate is shown the cards at once, if there are any: there is %s', (_, count, isAsked) => {
  AppStorage.unratedEpisodes.set(count);
  openScreen(Welcome);
  fireEvent.press(screen.getByTestId('Rating_OK_action'));
  expect(isAsking()).toBe(isAsked);
  endQuestion();
});
