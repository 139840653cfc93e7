/*
 * Tests the feed from its sentences up to whole pages. Some tests call a function or the store
 * directly, while the others open a screen against an SDK whose answers are set by rules. The
 * store is shared by all of them, so a test that needs an empty start dispatches ACCOUNT_DELETED
 * first.
 */
import {act, screen, waitFor} from '@testing-library/react-native';
import {setLanguage} from '#/app/i18n';
import {RefreshControl} from '#/app/platform/refreshControl';
import {events} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {keepFeed} from '#/app/store/keptFeed';
import {openScreen} from '#/app/testing';
import type {Movie} from '#/sdk/movies/types';
import type {Episode} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {subjectOf} from '#/sdk/timelines/subjects';
import type {TimelineEvent} from '#/sdk/timelines/types';
import type {Rule} from '#/service/control';
import {FeedPage} from './FeedPage';
import {sentenceOf} from './item/sentence';
import {TimelineSinglePage} from './TimelineSinglePage';

/**
 * The fields that the tests have in common. Each test spreads it and sets the type and whatever
 * else matters to it.
 */
const event = {id: 1, ref_id: 12, user: 'ben', data: {}, html: ''} as TimelineEvent;

// The rows hold the edge cases: a note of 0 is no rating, a wish to watch shows no rating even
// with a note of 4, and a season's note isn't told either. The ref '7.2' means a season and '7'
// the whole show. A comment on an unknown kind of thing leaves just the full stop.
test.each<[string, string, Partial<TimelineEvent>]>([
  ['en', ' just watched an episode.', {type: 'markas', data: {note: 0}}],
  [
    'en',
    ' just watched an episode and rated it  4.5\u00a0out\u00a0of\u00a05.',
    {type: 'markas', data: {note: 4.5}},
  ],
  ['fr', ' a vu un film et l’a noté  4\u00a0sur\u00a05.', {type: 'film_add', data: {note: 4}}],
  ['en', ' wants to watch a movie.', {type: 'film_add', data: {note: 4}, html: 'ben veut voir le film X'}],
  ['en', ' just watched a season.', {type: 'season_watched', ref: '7.2', data: {note: 3}}],
  ['en', ' just watched a show.', {type: 'season_watched', ref: '7'}],
  ['de', ' hat eine Serie archiviert.', {type: 'archive'}],
  ['en', ' just commented on a profile.', {type: 'comment', data: {type: 'member', id: 3}}],
  ['en', '.', {type: 'comment', data: {type: 'poll', id: 3}}],
])('%s: "ben%s"', (language, expected, of) => {
  setLanguage(language);
  const told = {...event, ...of};
  const {action, word, closing, rating} = sentenceOf(told, subjectOf(told));
  // join turns missing parts into empty text, so a sentence without a rating needs no case of its
  // own.
  expect([action, word, closing, rating?.before, rating?.after].join('')).toBe(expected);
});

test('a member’s events have no gap after many new ones', () => {
  // Returns the list right after the dispatch, without awaiting it, so the store must take the
  // events in synchronously.
  const read = (...ids: number[]) => {
    const events = ids.map(id => ({...event, id, first_comments: []}));
    void AppStore.dispatch({type: 'FETCH_MEMBER_TIMELINE', payload: {memberId: 5, events}});
    return AppStore.getState().timelinesMembers[5];
  };
  read(3, 2, 1);
  // Event 3 is in both answers, which proves that nothing lies between them, and the old ones
  // stay.
  expect(read(5, 4, 3)).toEqual([5, 4, 3, 2, 1]);
  // Nothing links 7 to 5, as 6 may be missing, so the older events are dropped.
  expect(read(9, 8, 7)).toEqual([9, 8, 7]);
});

test('a page asks for all its episodes, shows and movies at once, and many marks for one more reload', async () => {
  setLanguage('en');
  const {asked} = await openSdk();
  openScreen(FeedPage);
  await screen.findAllByTestId(/^Event_/);
  const count = async (path: string) => (await asked()).filter(request => request.path === path).length;
  const titles = ['episodes/display', 'shows/display', 'movies/movie'];
  // One request for each kind of title, however many events name one. A request for each card
  // would raise these counts.
  expect(await Promise.all(titles.map(count))).toEqual([1, 1, 1]);

  act(() => {
    for (let mark = 0; mark < 5; mark++) events.emit('refreshFeedEvent');
  });
  // Ends with the last reload, whoever asked for it.
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  // If each of the five marks led to its own reload, these alone would exceed 3.
  expect(await count('timeline/feed')).toBe(3);
});

test('a page doesn’t wait for movies that take long', async () => {
  await AppStore.dispatch({type: 'ACCOUNT_DELETED', payload: undefined});
  // The delay is far longer than the query below waits, so events appear in time only if the page
  // doesn't hold them back for the movies.
  await openSdk({path: 'movies/movie', delay: 60_000});
  openScreen(FeedPage);
  await screen.findAllByTestId(/^Event_/);
});

/**
 * Opens the page of an event about a movie of which the store knows just the id and title. The
 * event is in the store too, so the page draws it without fetching it. The rules decide what the
 * request for the full movie brings.
 */
async function openMovie(id: number, ...rules: Rule[]) {
  const sdk = await openSdk(...rules);
  const short = {id, title: 'Low Tide'} as Movie;
  await AppStore.dispatch({type: 'FETCH_MANY_MOVIES', payload: {movies: [short]}});
  const watched = {...event, type: 'film_add' as const, ref_id: id, first_comments: []};
  await AppStore.dispatch({type: 'FETCH_TIMELINE_EVENT', payload: {eventId: 1, event: watched}});
  openScreen(TimelineSinglePage, {eventId: 1});
  return sdk;
}

test('a card with only a name stays while the rest is asked for again', async () => {
  const {answer} = await openMovie(9002, {path: 'movies/movie', status: 500});
  expect(await screen.findByText('Low Tide')).toBeVisible();
  // The new answer takes half a second, so the check below runs while it is still on its way:
  // getByText doesn't wait, and fails if the card has given way to a placeholder.
  await answer([{path: 'movies/movie', delay: 500}]);
  await act(async () => events.emit('hideConnectionBanner'));
  expect(screen.getByText('Low Tide')).toBeVisible();
});

test('the card of a title tells all of it, also where a list has brought only its name', async () => {
  const movie = {id: 9001, title: 'Low Tide', synopsis: 'The sea leaves.'};
  await openMovie(movie.id, {path: 'movies/movie', body: {movie}});
  // The synopsis isn't in the record that openMovie stores, so it can only come from the request.
  expect(await screen.findByText('The sea leaves.')).toBeVisible();
});

test('the card of a member asks for the banner that a list of friends hasn’t brought', async () => {
  const ben = {id: 102, login: 'ben'};
  const {asked} = await openSdk({path: 'members/infos', body: {member: {...ben, stats: {}}}});
  await AppStore.dispatch({type: 'FETCH_FRIENDS', payload: {memberId: 1, members: [ben]}});
  const added = {...event, type: 'friend_add' as const, ref_id: ben.id, first_comments: []};
  await AppStore.dispatch({type: 'FETCH_TIMELINE_EVENT', payload: {eventId: 1, event: added}});
  openScreen(TimelineSinglePage, {eventId: 1});
  expect(await screen.findByLabelText('ben')).toBeVisible();
  // The name could come from the list of friends alone, so the request itself is checked as well.
  expect((await asked()).map(({path}) => path)).toContain('members/infos');
});

test('the next start shows the cards of the last run, and asks whether the member has watched what was left', async () => {
  const movie = {
    id: 3,
    title: 'Low Tide',
    synopsis: 'The sea leaves.',
    user: {in_account: false, status: -1},
  };
  // In the account with status 0, this movie is still to be watched, which makes comments on it
  // spoilers. The one above isn't in the account, so its comments may show.
  const left = {...movie, id: 4, user: {in_account: true, status: 0}};
  const show = {id: 7, title: 'Harbour', in_account: true};
  const episodes = [true, false].map((seen, index) => ({id: 71 + index, title: '', show, user: {seen}}));
  // Gives events 90 to 93 about movies 3 and 4 and episodes 71 and 72. The ref_id below 5 then
  // tells the movies from the episodes.
  const about = [movie, left, ...episodes].map(({id}, index) => ({...event, id: 90 + index, ref_id: id}));
  const told = about.map(one => ({
    ...one,
    type: one.ref_id < 5 ? 'film_add' : 'markas',
    comments: 1,
    first_comments: [{id: one.id, user_id: 102, login: 'ben', text: `About ${one.ref_id}`}],
  }));
  await AppStore.dispatch({type: 'FETCH_MANY_MOVIES', payload: {movies: [movie, left] as Movie[]}});
  await AppStore.dispatch({
    type: 'FETCH_MANY_EPISODES',
    payload: {episodeIds: [71, 72], episodes: episodes as Episode[]},
  });
  await AppStore.dispatch({type: 'FETCH_FEED_TIMELINE', payload: {events: told as TimelineEvent[]}});
  keepFeed(AppStore.getState());

  // Comes after keepFeed, so that what the page shows at first must come from the kept copy and
  // not from the store filled above.
  await AppStore.dispatch({type: 'ACCOUNT_DELETED', payload: undefined});
  const {asked} = await openSdk(
    {path: 'timeline/feed', body: {events: told}},
    {path: 'movies/movie', status: 0},
  );
  openScreen(FeedPage);
  // These queries don't wait, so the cards must be there from the first render, before an answer
  // arrives.
  expect(screen.getByText('The sea leaves.')).toBeVisible();
  expect(screen.getByText(/About 3/)).toBeVisible();
  expect(screen.getByRole('button', {name: 'Display comment'})).toBeVisible();
  // The comment on the unwatched movie stays behind the button found above.
  expect(screen.queryByText(/About 4/)).toBeNull();
  await waitFor(async () => {
    const episodesAsked = (await asked()).filter(({path}) => path === 'episodes/display');
    // Episode 71 was seen already, which needs no second question. Only 72 may have been watched
    // since.
    expect(episodesAsked.map(({query}) => query.id)).toEqual(['72']);
  });
});
