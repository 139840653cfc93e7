/*
 * Times the app's store at marking episodes, taking in shows and opening from storage, each beside
 * a plainer way to do the same. `measure` fills the shared `AppStore`, mounts rows that select
 * from it, and checks by the `redraws` counter how many of them one change draws. The timings then
 * run on that filled store with the rows still mounted, so each step builds on what the earlier
 * ones left behind.
 */
import {Provider, useSelector} from 'react-redux';
import {create} from 'react-test-renderer';
import {writeNow} from '#/app/services/storage';
import {AppStore, type RootState} from '#/app/store';
import {restore} from '#/app/store/persistence';
import {rootReducer} from '#/app/store/reducers';
import {AuthHeaderSubscriber} from '#/app/store/subscribers/authHeader';
import {StorageSyncSubscriber} from '#/app/store/subscribers/storageSync';
import type {Post} from '#/sdk/blog/types';
import type {ById} from '#/sdk/core/records';
import {getEpisode, getShow, getShowEpisodes} from '#/sdk/shows/selectors';
import type {Episode, Show} from '#/sdk/shows/types';
import {type Figure, median} from '../bench';

const SHOWS = 400;
const EPISODES = 10_000;
const SEASON = 1_000;
/**
 * Half are episode rows, half show rows. With 250 of each, show 1 has a single row; beyond 400
 * show rows, `showOf` would start over, and the check in `measure` would count more than two.
 */
const ROWS = 500;
const RUNS = 200;

/**
 * The ids are unique but have gaps: index 3 gives 1,000,111. From index 10,000 on they repeat.
 */
const episodeId = (index: number) => 1_000_000 + 37 * (index % EPISODES);
const showOf = (index: number) => 1 + (index % SHOWS);
/** The first show has endless episodes. */
const showOfEpisode = (index: number) => (index < SEASON ? 1 : showOf(index));
const showAt = (index: number): Show => ({
  id: showOf(index),
  title: `Show ${index}`,
  description: 'What it is about. '.repeat(20),
  in_account: true,
});
const many = <T,>(count: number, make: (index: number) => T) =>
  Array.from({length: count}, (_, index) => make(index));

const episodes = many(EPISODES, index => ({
  id: episodeId(index),
  title: `Episode ${index}`,
  season: 1,
  episode: index,
  show: {id: showOfEpisode(index), title: ''},
  user: {seen: false},
})) as Episode[];

let redraws = 0;

function EpisodeRow({index}: {index: number}) {
  const episode = useSelector((state: RootState) => getEpisode(state, {episodeId: episodeId(index)}));
  redraws++;
  return episode ? null : undefined;
}

function ShowRow({index}: {index: number}) {
  const show = useSelector((state: RootState) => getShow(state, {showId: showOf(index)}));
  // Ties the row to its show's episodes, so one marked episode is expected to draw this row too.
  const held = useSelector((state: RootState) => getShowEpisodes(state, {showId: showOf(index)}));
  redraws++;
  return show && held ? null : undefined;
}

/** The median of many runs, in milliseconds. */
function time(work: (run: number) => void): number {
  // `work` isn't awaited: what it leaves for later falls outside its time.
  return median(
    many(RUNS, run => {
      const began = performance.now();
      work(run);
      return performance.now() - began;
    }),
  );
}

/** A change that the service takes at once. */
function mark(episodeIds: number[], seen = true) {
  const now = {type: 'EPISODES_CHANGED', payload: {episodeIds, user: {seen}, counters: {}}} as const;
  const change = {method: 'POST', address: 'episodes/watched', now};
  // Both actions carry the same `change`; callers can await the result of the second one.
  void AppStore.dispatch({type: 'CHANGE_MADE', payload: change});
  return AppStore.dispatch({type: 'CHANGE_ENDED', payload: {change, isTaken: true}});
}
const takeIn = (shows: Show[]) =>
  AppStore.dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: [], shows}});
const drawn = () => new Promise(resolve => setTimeout(resolve, 50));

/** The simplest store: one map that is copied with the change, and rows that select their own record. */
function plainStore<T extends {id: number}>(records: T[]) {
  let held = Object.fromEntries(records.map(record => [record.id, record])) as ById<T>;
  const rows = many(ROWS, index => ({id: records[index % records.length]?.id ?? 0, drawn: null as T | null}));
  return (changed: T[]) => {
    // The copy touches every record even for a single change: 10,000 of them for the episodes.
    held = {...held};
    for (const record of changed) held[record.id] = record;
    for (const row of rows) row.drawn = held[row.id] ?? null;
  };
}

export async function measure(): Promise<Figure[]> {
  AuthHeaderSubscriber();
  StorageSyncSubscriber();
  const user = {id: 1, login: 'ada'};
  await AppStore.dispatch({type: 'SIGNED_IN', payload: {token: 'a', user}});
  await AppStore.dispatch({type: 'FETCH_USER', payload: {memberId: 1, member: user}});
  await takeIn(many(SHOWS, showAt));
  await AppStore.dispatch({type: 'FETCH_MANY_EPISODES', payload: {episodeIds: [], episodes}});
  create(
    <Provider store={AppStore}>
      {many(ROWS / 2, index => [
        <EpisodeRow key={`e${index}`} index={index} />,
        <ShowRow key={index} index={index} />,
      ])}
    </Provider>,
  );
  await drawn();

  // Mounting has counted too, so the check starts from zero.
  redraws = 0;
  // Episode 3 lies in the long season of show 1. The rows concerned are the episode row of index 3
  // and the show row of index 0.
  await mark([episodeId(3)]);
  await drawn();
  if (redraws !== 2)
    throw new Error(`One marked episode drew ${redraws} rows anew, not its own and its show's.`);

  const changeEpisodes = plainStore(episodes);
  const changeShows = plainStore(many(SHOWS, showAt));
  // The store's runs mark it as seen and as unseen by turns, so that each run has something to
  // change.
  const season = many(SEASON, episodeId);
  // Run 0 takes indexes 0 to 99, run 4 takes 400 to 499: ids 1 to 100 again, with other titles.
  // The shows are held already, but their content is new.
  const page = (run: number) => many(100, index => showAt(100 * run + index));
  const figures: Figure[] = [
    {
      name: 'one episode marked',
      unit: 'ms',
      ours: time(run => void mark([episodeId(run)])),
      plain: time(run => changeEpisodes([{...episodes[run], user: {seen: true}} as Episode])),
    },
    {
      name: 'a season of 1,000 marked',
      unit: 'ms',
      ours: time(run => void mark(season, run % 2 === 0)),
      plain: time(() =>
        changeEpisodes(episodes.slice(0, SEASON).map(held => ({...held, user: {seen: true}}))),
      ),
    },
    {
      name: 'a page of 100 shows taken in',
      unit: 'ms',
      ours: time(run => void takeIn(page(run))),
      plain: time(run => changeShows(page(run))),
    },
  ];

  const post = (id: number) => ({id, content: {rendered: '<p>Some news of a show.</p>'.repeat(200)}}) as Post;
  await AppStore.dispatch({type: 'FETCH_HOME_TOP', payload: {shows: many(50, showAt)}});
  await AppStore.dispatch({type: 'FETCH_HOME_POPULAR', payload: {shows: many(50, showAt)}});
  await AppStore.dispatch({
    type: 'FETCH_HOME_POPULAR_ARTICLES',
    payload: {limit: 50, articles: many(50, post)},
  });
  // `restore` has to find the home lists dispatched above, so they are written before it is
  // called.
  writeNow();
  const initial = rootReducer(undefined, {type: ''});
  // The text of the restored state itself, so that the plain way parses the same data and does
  // nothing more.
  const text = JSON.stringify(restore(initial));
  figures.push({
    name: 'the store opened from a full entry',
    unit: 'ms',
    ours: time(() => restore(rootReducer(undefined, {type: ''}))),
    plain: time(() => JSON.parse(text)),
  });
  return figures;
}
