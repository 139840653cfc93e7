import {AppStorage} from '#/app/services/storage';
import {pluckIds} from '#/sdk/core/records';
import {getEpisode} from '#/sdk/shows/selectors';
import {getFeedTimeline} from '#/sdk/timelines/selectors';
import {getSubject, idsAbout, isWhole, subjectOf} from '#/sdk/timelines/subjects';
import {AppStore, type RootState} from '.';

const KEPT = 15;

const getFirstEvents = (state: RootState) => (getFeedTimeline(state) ?? []).slice(0, KEPT);

/** What `keepFeed` stores: the first events of the feed, and the records that they are about. */
export const getFeedStart = (state: RootState) =>
  getFirstEvents(state).flatMap(event => {
    const subject = subjectOf(event);
    return [event, subject && getSubject(state, subject)];
  });

export function keepFeed(state: RootState) {
  const events = getFirstEvents(state);
  AppStorage.timelineEvents.set(events);
  AppStorage.timelineSubjects.set({
    // What the member has still to watch may be watched by then.
    episodes: idsAbout('episode', events).flatMap(episodeId => {
      const episode = getEpisode(state, {episodeId});
      return episode ? {...episode, user: episode.user?.seen ? episode.user : undefined} : [];
    }),
    movies: idsAbout('movie', events).flatMap(id => {
      const movie = state.movies[id];
      return movie ? {...movie, user: movie.user?.status === 0 ? undefined : movie.user} : [];
    }),
    shows: idsAbout('show', events).flatMap(id => {
      if (!state.shows[id]) return [];
      // The member may follow it by then, or no more.
      const {in_account, user, ...show} = state.shows[id];
      return show;
    }),
  });
}

/** Brings back the events of the last run, unless there are some already. */
export function restoreFeed() {
  const state = AppStore.getState();
  const events = AppStorage.timelineEvents.get();
  const subjects = AppStorage.timelineSubjects.get();
  if (state.timelinesFeed.length > 0 || events.length === 0 || !subjects) return;
  // Other screens may have loaded some of them.
  const episodes = subjects.episodes.filter(({id}) => !getEpisode(state, {episodeId: id}));
  const shows = subjects.shows.filter(({id}) => !isWhole(state, {kind: 'show', id}));
  void AppStore.dispatch({type: 'FETCH_MANY_EPISODES', payload: {episodeIds: pluckIds(episodes), episodes}});
  void AppStore.dispatch({type: 'MOVIES_RESTORED', payload: {movies: subjects.movies ?? []}});
  void AppStore.dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: pluckIds(shows), shows}});
  void AppStore.dispatch({type: 'FETCH_FEED_TIMELINE', payload: {events}});
}
