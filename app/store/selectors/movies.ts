import {createSelector} from 'reselect';
import {NO_RECORDS} from '#/sdk/core/records';
import {isSameList} from '#/sdk/core/select';
import type {Movie} from '#/sdk/movies/types';
import type {RootState} from '..';
import {byFollowers} from './favorites';

/** A list stays the same object until one of its own movies changes. */
const steady = {memoizeOptions: {resultEqualityCheck: isSameList}};

const getData = (state: RootState) => state.movies.data;
const getUpcoming = (state: RootState) => state.movies.upcomingData;
const getPopular = (state: RootState) => state.movies.popularData;

const WATCHED_NEVER = 2;
const TO_WATCH = 0;
/** Some answers have it as text. */
const statusOf = ({user}: Movie) => Number(user?.status);

export const getUserMovies = createSelector(
  [getData],
  movies =>
    Object.values(movies).filter(
      movie => movie.user?.in_account === true && statusOf(movie) !== WATCHED_NEVER,
    ),
  steady,
);

export const getUserNotSeenMovies = createSelector(
  [getUserMovies],
  movies => movies.filter(movie => statusOf(movie) === TO_WATCH),
  steady,
);

/** The service's count or, until it is known, that of the list. */
export const countMoviesToWatch = ({user, episodesList}: RootState) =>
  Number(user.data?.stats?.movies_to_watch ?? episodesList.index1Count);

type Movies = RootState['movies']['popularData'];

/** The most followed first, without those of the second list. */
function mostFollowed(movies: Movies, known: readonly {id: number}[] = NO_RECORDS): Movie[] {
  const ids = new Set(known.map(({id}) => id));
  return Object.values(movies ?? {})
    .filter(({id}) => !ids.has(id))
    .sort(byFollowers);
}

export const getUserUpcomingMovies = createSelector([getUpcoming, getUserMovies], mostFollowed, steady);
export const getUserPopularMovies = createSelector([getPopular, getUserMovies], mostFollowed, steady);
export const getOnboardingPopularMovies = createSelector(
  [getPopular, (state: RootState) => state.welcome.moviesSeen],
  mostFollowed,
  steady,
);
export const getDiscoverUpcomingMovies = createSelector(
  [getUpcoming],
  movies => mostFollowed(movies),
  steady,
);
export const getDiscoverPopularMovies = createSelector([getPopular], movies => mostFollowed(movies), steady);

const NO_MOVIE: Partial<Movie> = Object.freeze({});

/** One shared empty record for unknown movies, so that their cells don't render at every action. */
export const getMovie = (state: RootState, movieId: number): Partial<Movie> =>
  state.movies.data[movieId] ?? NO_MOVIE;

export const getMovieCharacters = (state: RootState, movieId: number) =>
  state.movies.characters[movieId] ?? NO_RECORDS;

export const getSimilarMovies = (state: RootState, movieId: number) =>
  state.movies.similars[movieId] ?? NO_RECORDS;
