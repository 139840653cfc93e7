import {act, cleanupAsync, fireEvent, screen} from '@testing-library/react-native';
import type {ComponentType, ReactNode} from 'react';
import {fakePhone} from '#/app/platform/fakePhone';
import {platformKind} from '#/app/platform/kind';
import {endQuestion, useQuestion} from '#/app/services/questions';
import type {RouteName, Routes, ScreenProps} from '#/app/services/routes';
import {AppStorage, clearStorage} from '#/app/services/storage';
import {recallSession} from '#/app/session/session';
import {start} from '#/app/start';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {fetchEpisodesToSee, fetchMoviesToWatch, updateUserInfos} from '#/app/store/reloads';
import {getShowLeft, getShowsToWatch} from '#/app/store/slices/episodesToWatch';
import {getMoviesToWatch} from '#/app/store/slices/moviesToWatch';
import {openScreen} from '#/app/testing';
import {ApiSdk} from '#/sdk';
import {getMember, getUser} from '#/sdk/members/selectors';
import {getMovie} from '#/sdk/movies/selectors';
import {getShow, getShowEpisodes, getShowSeasons} from '#/sdk/shows/selectors';
import {ada, openSdk} from '#/sdk/testing';
import type {Rule} from '#/service/control';
import {EpisodesToWatchList} from './episodesToWatch/episodes/EpisodesToWatchList';
import {useEpisodesToWatch} from './episodesToWatch/episodes/useEpisodesToWatch';
import {MoviesToWatchList} from './episodesToWatch/movies/MoviesToWatchList';
import {MoviePagePage} from './movies/MoviePagePage';
import {MemberPage} from './profile/MemberPage';
import {QuestionSheet} from './questions/QuestionSheet';
import {FilterPreferencesPage} from './settings/FilterPreferencesPage';
import {EpisodePagePage} from './shows/EpisodePagePage';
import {SeasonPagePage} from './shows/SeasonPagePage';
import {ShowPagePage} from './shows/ShowPagePage';
import type {PageSection} from './titles/TitlePage';

/** What is marked, where, and what the member touches there: each by its name, or the beginning of it. */
type Mark = [what: string, open: () => void, ...touches: (string | (() => void))[]];

const toWatch = page(EpisodesToWatchList);
const next = 'The Tidewater Ledger S02E05';
const moviesToWatch = page(MoviesToWatchList);
const heist = 'The Lemon Grove Heist';
const show = (showId: number) => page(ShowPagePage, {showId});
const season = (currentSeason: number) => page(SeasonPagePage, {showId: 1, currentSeason});
const episode = (id: number) => page(EpisodePagePage, {id});
const movie = (movieId: number) => page(MoviePagePage, {movieId});
const member = (userId: number) => page(MemberPage, {userId});

const marks: Mark[] = [
  ['an episode in the list', toWatch, `I watched this episode: ${next}`],
  ['the last episode of a show', toWatch, 'I watched this episode: Night Ferry to Oslund S01E08'],
  ['an episode not to watch', toWatch, `Options: ${next}`, 'Don’t watch this episode'],
  ['an episode that was collected', toWatch, `Options: ${next}`, 'I got this episode'],
  ['a movie in the list', moviesToWatch, `I watched this movie: ${heist}`],
  ['a movie to leave the list', moviesToWatch, `Options: ${heist}`, 'Remove from my watchlist'],
  ['a movie not to watch', moviesToWatch, `Options: ${heist}`, 'Don’t watch this movie'],

  ['a season', show(1), 'I watched this season: Season 2'],
  ['a season, taken back', show(1), hold('Season 1'), 'I didn’t watch this season'],
  ['a season not to watch', show(1), hold('Season 2'), 'Don’t watch this season'],
  ['an episode of a show', show(6), 'I watched this episode: S01E03'],
  ['an episode and the previous ones', show(6), hold('S01E03'), 'I watched this and the previous ones'],
  ['an episode of a show not to watch', show(6), hold('S01E02'), 'Don’t watch this episode'],
  ['a whole show', show(1), 'Mark all as watched'],
  ['a favourite', show(1), 'Favorite'],
  ['a favourite, taken back and made again', show(1), 'Favorite', 'Favorite', 'Favorite'],
  ['a show for the archive', show(1), 'Archive'],
  ['a show from the archive', show(17), 'Unarchive'],
  ['a show to follow', show(26), 'Add'],
  ['a show to leave', show(1), 'Options', 'Remove this show', 'Yes'],
  ['a show with stars', show(1), 'Rate this show', '4 / 5', 'Rate'],
  ['a tag', show(1), 'Options', 'Manage tags', 'Add a tag', type('with Ben,harbours,boats'), 'Confirm'],
  ['a tag, removed', show(1), 'Options', 'Manage tags', 'Remove a tag', type('harbours'), 'Confirm'],

  ['a season on its page', season(2), 'I watched this season'],
  ['a season on its page, taken back', season(1), 'I watched this season'],
  ['a season, and taken back at once', season(2), 'I watched this season', 'I watched this season'],
  ['an episode of a season', season(2), 'I watched this episode: #12 - S02E06'],
  ['a season with stars', season(1), 'Rate this season', '4 / 5', 'Rate'],

  ['an episode on its page', episode(10012), 'I watched this episode$'],
  ['an episode, taken back', episode(10010), 'I watched this episode$'],
  ['an episode, taken back and marked again', episode(10012), ...Array(3).fill('I watched this episode$')],
  ['an episode with stars', episode(10010), 'Rate', '4 / 5', 'Rate'],

  ['a movie on its page', movie(1), 'I watched this movie'],
  ['a movie, taken back', movie(2), 'I watched this movie'],
  ['a movie to watch', movie(8), 'To watch'],
  ['a movie on its page not to watch', movie(8), 'Options', 'Don’t watch this movie'],
  ['a favourite movie, taken back', movie(2), 'Favorite'],
  ['a movie with stars', movie(2), 'Update my rating', '2 / 5', 'Rate'],
  ['a movie with a tag', movie(2), 'Options', 'Add a tag', type('boats'), 'Confirm'],

  ['a friend', member(103), 'Add friend', 'Yes'],
  ['a friend no more', member(102), 'Remove from friends', 'Yes'],
  ['a member to block', member(102), 'Options', 'Block @ben', 'Block'],
  ['an option', page(FilterPreferencesPage), flip('Display special episodes')],
];

/** Each mark needs the one before. */
const chains: Mark[] = [
  ['an episode, and stars for it', toWatch, `I watched this episode: ${next}`, '4 / 5'],
  ['a show, and one of its seasons', show(26), 'Add', 'I watched this season: Season 1', 'Close'],
  ['a show, and all of it', show(26), 'Add', 'Mark all as watched'],
  ['a show to leave, and to follow again', show(1), 'Options', 'Remove this show', 'Yes', 'Add', 'Close'],
  ['a member to block, and no more', member(102), 'Options', 'Block @ben', 'Block', 'Unblock @ben'],
];

/** What happens to marks, until the service has them. */
type Happening = [when: string, happen: (mark: () => Promise<void>, open: () => void) => Promise<void>];

const refusals: Happening = [
  'refused at once, refused later, and taken slowly then',
  async mark => {
    const before = look();
    const expectNothing = async () => {
      await pass(5000);
      expect(look()).toMatchObject(before);
      closeDialogs();
    };
    // Nothing can be read again, either.
    await answer({method: 'GET', path: '*', status: 503}, {path: '*', status: 400});
    await mark();
    await expectNothing();

    fakePhone.goOffline();
    await mark();
    fakePhone.goOnline();
    await expectNothing();

    await answer({path: '*', delay: 700});
    await mark();
    await pass(10_000);
    await answer();
  },
];
const delays: Happening[] = [
  [
    'without a connection until the next start',
    async (mark, open) => {
      fakePhone.goOffline();
      await mark();
      const {counted} = look();
      await restart();
      expect(look()).toMatchObject({counted});
      open();
      await pass(1000);
      fakePhone.goOnline();
    },
  ],
  [
    'while the service is down',
    async mark => {
      await answer({path: '*', status: 503});
      await mark();
      await pass(20_000);
      await answer();
    },
  ],
];

const expectToLast = (table: Mark[], happenings: Happening[]) =>
  describe.each(table)('%s', (_, open, ...touches) => {
    afterEach(quit);
    test.each(happenings)('%s', async (_, happen) => {
      await begin();
      open();
      await pass(2000);
      const before = look();
      await happen(async () => {
        for (const touch of touches) await take(touch);
      }, open);
      await pass(30_000);

      const shown = look();
      expect(shown).not.toMatchObject(before);
      const stars = touches.flatMap(touch => /^(\d) \/ 5$/.exec(String(touch))?.[1] ?? []);
      expect(await ratings()).toEqual(stars);
      await restart();
      await readAll();
      expect(look()).toMatchObject(shown);
    });
  });
// The phones differ in their buttons, not in what follows.
const isIos = platformKind === 'ios';
expectToLast(marks, isIos ? [refusals, ...delays] : [refusals]);
expectToLast(chains, isIos ? delays : delays.slice(0, 1));

// What the member touches

const find = (name: string) => screen.getAllByLabelText(new RegExp(`^${name}`, 'i')).at(-1) as never;
function hold(name: string) {
  return () => fireEvent(find(name), 'longPress');
}
function flip(name: string) {
  return () => fireEvent(find(name), 'valueChange', true);
}
function type(text: string) {
  return () => fireEvent.changeText(screen.getByDisplayValue(/.*/), text);
}

async function take(touch: string | (() => void)) {
  if (typeof touch === 'string') fireEvent.press(find(touch));
  else touch();
  await pass(400);
}

/** Closes what the app asks or tells over the page. */
function closeDialogs() {
  for (let no = findNo(); no; no = findNo()) fireEvent.press(no);
  act(endQuestion);
}
const findNo = () => screen.queryAllByLabelText(/^(no|ok)$/i).at(-1);

// What they see

/** What stands on the page. */
let subject = {showId: 1, movieId: 1, userId: 102};

const pick = <T extends object>(record: T | null | undefined, ...names: (keyof T)[]) =>
  record && Object.fromEntries(names.map(name => [name, record[name]]));

/** Everything that the member has marked, as far as the app knows it. */
function look() {
  const state = AppStore.getState();
  const {user, notes} = getShow(state, subject);
  const seasons = getShowSeasons(state, subject);
  const movie = getMovie(state, subject);
  const me = getUser(state);
  const left = getShowsToWatch(state)?.map(id => getShowLeft(state, id));
  const shown = {
    counted: pick(me?.stats, 'episodes', 'episodes_to_watch', 'movies', 'movies_to_watch'),
    toWatch: left?.map(of => `${of?.show.title}: ${of?.episodeIds[0]} of ${of?.show.remaining}`).sort(),
    moviesToWatch: getMoviesToWatch(state) ?? undefined,
    show: {
      ...pick(user, 'archived', 'favorited', 'remaining', 'tags'),
      // These are read again where the show's page was opened.
      ...(seasons && {status: user?.status, next: user?.next?.code}),
      isFollowed: user && true,
      rating: notes?.user,
    },
    seasons: Object.fromEntries(
      (seasons ?? []).map(({number, seen, hidden, notes}) => [number, {seen, hidden, rating: notes?.user}]),
    ),
    episodes: Object.fromEntries(
      getShowEpisodes(state, subject).map(({code, user, note}) => [
        code,
        {...pick(user, 'seen', 'hidden', 'downloaded'), rating: Number(note?.user ?? 0)},
      ]),
    ),
    movie: {...pick(movie.user, 'in_account', 'status', 'favorited', 'tags'), rating: movie.notes?.user},
    member: pick(getMember(state, {memberId: subject.userId}), 'in_account', 'is_blocked'),
    option: [me?.options?.specials, state.filters.profile.FILTER_PROFILE_EPISODE_SPECIALS],
  };
  return JSON.parse(JSON.stringify(shown));
}

/** Asks the service for all of it. */
async function readAll({showId, movieId, userId} = subject) {
  await updateUserInfos();
  await fetchEpisodesToSee();
  await fetchMoviesToWatch();
  await handle('shows').doFetchShow({showId});
  await handle('shows').doFetchShowSeasons({showId});
  await handle('shows').doFetchShowEpisodes({showId});
  await handle('movies').doFetchMovie({movieId});
  await handle('members').doFetchMember({memberId: userId});
}

// The app

/** Opens a page over the tab with what is left to watch, as it lies there in the app. */
function page<R extends RouteName>(Page: ComponentType<ScreenProps<R>>, params?: Routes[R]) {
  const isOfMovies = Page.name.startsWith('Movie');
  const Pages = (props: ScreenProps<R>) => (
    <>
      {isOfMovies ? <MoviesToWatchList /> : <EpisodesToWatch />}
      <Page {...props} />
      <Question />
    </>
  );
  return () => {
    subject = {showId: 1, movieId: 1, userId: 102, ...params};
    openScreen(Pages, params as Routes[R]);
  };
}
function EpisodesToWatch() {
  useEpisodesToWatch();
  return null;
}
function Question() {
  const question = useQuestion();
  return question && <QuestionSheet key={question.kind} question={question} />;
}

interface Parts {
  action?: object | false;
  cover?: ReactNode;
  actions: ReactNode;
  facts: ReactNode;
  sections: (PageSection<string> | false)[];
}
// Without what stands further below, where nothing is marked. It takes most of the time.
jest.mock('./titles/TitlePage', () => ({
  ...jest.requireActual('./titles/TitlePage'),
  TitlePage({action, cover, actions, facts, sections}: Parts) {
    const {Fragment} = jest.requireActual('react');
    const {IconButton} = jest.requireActual('#/app/components/ui/touchable');
    return (
      <>
        {action && <IconButton {...action} />}
        {cover || (
          <>
            {actions}
            {facts}
            {sections.map(
              section =>
                section &&
                /seasons|episodes/.test(section.name) && (
                  <Fragment key={section.name}>{section.content}</Fragment>
                ),
            )}
          </>
        )}
      </>
    );
  },
}));

/** At the service's time. */
function stopClock() {
  jest.useFakeTimers({
    now: Date.parse('2026-03-09T20:00:00'),
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
  });
  // What moves needs few frames.
  globalThis.requestAnimationFrame = draw => setTimeout(() => draw(Date.now()), 500) as never;
}
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

beforeAll(() => {
  jest.spyOn(console, 'warn').mockReturnValue();
  stopClock();
  start();
  ApiSdk.init({beginning: Promise.resolve()});
});

let answer: (...rules: Rule[]) => Promise<unknown>;
/** The stars that the service has taken. */
let ratings: () => Promise<unknown>;
/** Hundreds, which no case needs. */
const unrated = {path: 'episodes/unrated', body: {total: 0, episodes: []}};

/** Starts the app with ada signed in, and a service of its own. */
async function begin() {
  stopClock();
  fakePhone.goOnline();
  const service = await openSdk(unrated);
  answer = (...rules) => service.answer([unrated, ...rules]);
  ratings = async () =>
    (await service.asked())
      .filter(({method, path, status}) => method === 'POST' && path.endsWith('/note') && status === 200)
      .map(({query}) => query.note);
  clearStorage();
  AppStorage.accounts.set({[ada.token]: {login: 'ada', id: ada.userId, storageKey: ''}});
  AppStorage.token.set(ada.token);
  AppStorage.onboardingCompleted.set(true);
  await restart();
  await updateUserInfos();
}

async function restart() {
  await quit();
  await AppStore.dispatch({type: 'USER_LOGOUT'});
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
  recallSession();
}

async function quit() {
  if (screen.isDetached) return;
  closeDialogs();
  await cleanupAsync();
}
