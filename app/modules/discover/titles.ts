import {useState} from 'react';
import {AppStorage} from '#/app/services/storage';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getEdition} from '#/app/store/selectors/platforms';
import {getDiscoverPlatformsShows} from '#/sdk/shows/selectors';
import type {Show} from '#/sdk/shows/types';

/** Enough for a card, and for most who look through them. */
export const SHOWS_FOR_CARDS = 51;
const MOST_SHOWS = 102;
export const MOVIES_PER_PAGE = 51;

/** What many watch now: as it was at the last start, until the service has answered. */
export function useTrendingShows(): readonly Show[] {
  const current = useSelector(getDiscoverPlatformsShows);
  const [kept] = useState(() => (current.length > 0 ? current : AppStorage.discoverShows.get()));
  return current.length > 0 ? current : kept;
}

/** Whether there are some, and not only from another day. */
export function hasTrendingShows() {
  const state = AppStore.getState();
  const isOfToday = AppStorage.discoverShowsOf.get() === getEdition(state);
  return (
    getDiscoverPlatformsShows(state).length > 0 || (isOfToday && AppStorage.discoverShows.get().length > 0)
  );
}

export const fetchTrendingShows = (limit = MOST_SHOWS) =>
  handle('shows').doFetchDiscoverShowsPlatforms({offset: 0, limit, summary: true});

type MovieList = 'popular' | 'upcoming';

/** Shows what was kept from the last start, and asks for a page of them. */
export async function fetchMovies(type: MovieList, page = 0) {
  if (!AppStore.getState().moviesDiscover[type]) {
    const kept = type === 'popular' ? AppStorage.popularMovies.get() : AppStorage.upcomingMovies.get();
    if (kept)
      await AppStore.dispatch({type: 'MOVIES_RESTORED', payload: {type, movies: Object.values(kept)}});
  }
  return handle('movies').doFetchDiscoverMovies({type, page, limit: MOVIES_PER_PAGE});
}
