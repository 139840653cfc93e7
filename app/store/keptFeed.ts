import {AppStorage} from '#/app/services/storage';
import {pluckIds} from '#/sdk/core/records';
import {getEpisode} from '#/sdk/shows/selectors';
import {getFeedTimeline} from '#/sdk/timelines/selectors';
import {idsAbout, isWhole} from '#/sdk/timelines/subjects';
import {AppStore} from '.';

const KEPT = 15;

/** Stores the first events of the feed, and what is known of their episodes and shows. */
export function keepFeed() {
  const state = AppStore.getState();
  // Whoever has signed out meanwhile leaves nothing behind.
  if (!state.user.token) return;
  const events = (getFeedTimeline(state) ?? []).slice(0, KEPT);
  AppStorage.timelineEvents.set(events);
  AppStorage.timelineSubjects.set({
    episodes: idsAbout('episode', events).flatMap(episodeId => getEpisode(state, {episodeId}) ?? []),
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
  void AppStore.dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: pluckIds(shows), shows}});
  void AppStore.dispatch({type: 'FETCH_FEED_TIMELINE', payload: {events}});
}
