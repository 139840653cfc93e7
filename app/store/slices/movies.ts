/*
 * Holds movie records by id, together with the lists shown from them. An answer about one movie
 * goes through `withMovie` into `data`, while answers with several go through `normalize` first.
 * Upcoming and popular movies may start from a copy on the device, over which the service's
 * answers are merged. `data`, `searchData`, `upcomingData` and `popularData` are separate, so a
 * change to a movie in one doesn't reach the others.
 */
import type {MovieAnswer, MoviesFound} from '#/app/services/api';
import type {ById} from '#/sdk/core/records';
import type {Movie, SimilarMovie} from '#/sdk/movies/types';
import type {Character} from '#/sdk/shows/types';
import {slice} from '../slice';

type Movies = ById<Movie>;

/** All movie records of the app, and the lists made of them. */
interface MoviesState {
  data: Movies;
  /** By movie. Separate, since they may come before the movie. */
  characters: ById<Character[]>;
  /** Of the last search; null when there is none. */
  searchData: Movies | null;
  /** Null until the first answer, as the next one. */
  upcomingData: Movies | null;
  popularData: Movies | null;
  similars: ById<SimilarMovie[]>;
  /** The signed-in member's own lists. */
  comingSoon: Movie[];
  notSeen: Movie[];
  seen: Movie[];
}

export interface MoviesRequests {
  FETCH_MOVIE: MovieAnswer;
  ADD_MOVIE: MovieAnswer;
  DELETE_MOVIE: MovieAnswer;
  ADD_MOVIE_WATCHED: MovieAnswer;
  DELETE_MOVIE_WATCHED: MovieAnswer;
  NOT_WANT_TO_WATCH_MOVIE: MovieAnswer;
  ADD_MOVIE_FAVORITE: MovieAnswer;
  DELETE_MOVIE_FAVORITE: MovieAnswer;
  /** The member's note. */
  NOTE_MOVIE: MovieAnswer;
  FETCH_MOVIE_CHARACTERS: {characters?: Character[]};
  FETCH_MOVIES_LIST: MoviesFound;
  FETCH_UPCOMING_MOVIES: MoviesFound;
  FETCH_POPULAR_MOVIES: MoviesFound;
  /** A member's list. The screen that asked keeps it. */
  FETCH_MEMBER_MOVIES: MoviesFound;
}

export interface MoviesActions {
  FETCH_MEMBER_FAVORITE_MOVIES: MoviesFound;
  FETCH_SIMILAR_MOVIES: {movieId?: number; similars?: SimilarMovie[]};
  UPDATE_POPULAR_MOVIE_IN_ACCOUNT: {id: number; in_account: boolean};
  /** From the device, until the service has answered. */
  FETCH_STORAGE_UPCOMING_MOVIES: Movies | null;
  FETCH_STORAGE_POPULAR_MOVIES: Movies | null;
  ADD_MEMBER_COMING_SOON_MOVIES: {comingSoon: Movie[]};
  ADD_MEMBER_NOT_SEEN_MOVIES: {notSeen: Movie[]};
  ADD_MEMBER_SEEN_MOVIES: {seen: Movie[]};
}

/** Records of lists have counts as text, and may lack `user`. */
function normalize(movies: Movie[]): Movies {
  // An id of "42" becomes 42 and followers of "1200" become 1200; a missing count parses to NaN
  // and ends as 0. `in_account` is true only for an exact `true`, so a movie without `user` counts
  // as not in the account.
  const records = movies.map(
    (movie): Movie => ({
      ...movie,
      id: Number(movie.id),
      followers: Number.parseInt(String(movie.followers), 10) || 0,
      user: {...movie.user, in_account: movie.user?.in_account === true} as Movie['user'],
    }),
  );
  // For a repeated id the later record wins. Integer keys are listed in ascending order, so movies
  // 42 and 7 come back as 7 and 42, not in the order of the answer.
  return Object.fromEntries(records.map(movie => [movie.id, movie]));
}

/**
 * Replaces the held record whole instead of merging into it. An answer without a movie id changes
 * nothing.
 */
const withMovie = (held: MoviesState, {movie}: MovieAnswer): MoviesState =>
  movie?.id ? {...held, data: {...held.data, [movie.id]: movie}} : held;

export const movies = slice<MoviesState>(
  {
    data: {},
    characters: {},
    searchData: null,
    upcomingData: null,
    popularData: null,
    similars: {},
    comingSoon: [],
    notSeen: [],
    seen: [],
  },
  {
    FETCH_MOVIE_FULFILLED: withMovie,
    ADD_MOVIE_FULFILLED: withMovie,
    DELETE_MOVIE_FULFILLED: withMovie,
    ADD_MOVIE_WATCHED_FULFILLED: withMovie,
    DELETE_MOVIE_WATCHED_FULFILLED: withMovie,
    NOT_WANT_TO_WATCH_MOVIE_FULFILLED: withMovie,
    ADD_MOVIE_FAVORITE_FULFILLED: withMovie,
    DELETE_MOVIE_FAVORITE_FULFILLED: withMovie,
    // The payload names no movie, so the id is read from the first character. An empty list
    // therefore can't be assigned and leaves the state alone.
    FETCH_MOVIE_CHARACTERS_FULFILLED: (held, {characters = []}) => {
      const movieId = characters[0]?.movie_id;
      return movieId ? {...held, characters: {...held.characters, [movieId]: characters}} : held;
    },
    FETCH_MEMBER_FAVORITE_MOVIES: (held, {movies: found}) =>
      found ? {...held, data: {...held.data, ...normalize(found)}} : held,

    // Each search replaces the last one's results, unlike the upcoming and popular movies, which
    // accumulate.
    FETCH_MOVIES_LIST_FULFILLED: (held, {movies: found}) =>
      found ? {...held, searchData: normalize(found)} : held,
    CLEAR_INPUT: held => ({...held, searchData: null}),

    // Replaces whatever is held, so it has to come before the service's answer or it would
    // overwrite newer records.
    FETCH_STORAGE_UPCOMING_MOVIES: (held, stored) => (stored ? {...held, upcomingData: stored} : held),
    // Spreading null adds nothing, so the first answer needs no special case. Movies absent from a
    // later answer stay.
    FETCH_UPCOMING_MOVIES_FULFILLED: (held, {movies: found}) =>
      found ? {...held, upcomingData: {...held.upcomingData, ...normalize(found)}} : held,
    FETCH_STORAGE_POPULAR_MOVIES: (held, stored) => (stored ? {...held, popularData: stored} : held),
    FETCH_POPULAR_MOVIES_FULFILLED: (held, {movies: found}) =>
      found ? {...held, popularData: {...held.popularData, ...normalize(found)}} : held,
    // Changes only the copy in `popularData`; a movie that isn't there returns the same state.
    UPDATE_POPULAR_MOVIE_IN_ACCOUNT: (held, {id, in_account}) => {
      const movie = held.popularData?.[id];
      if (!movie) return held;
      const user = {...movie.user, in_account} as Movie['user'];
      return {...held, popularData: {...held.popularData, [id]: {...movie, user}}};
    },

    // An empty `similars` array passes the check and is stored, so "none found" can be told from
    // "not loaded".
    FETCH_SIMILAR_MOVIES: (held, {movieId, similars}) =>
      movieId && similars ? {...held, similars: {...held.similars, [movieId]: similars}} : held,
    ADD_MEMBER_COMING_SOON_MOVIES: (held, {comingSoon}) => ({...held, comingSoon}),
    ADD_MEMBER_NOT_SEEN_MOVIES: (held, {notSeen}) => ({...held, notSeen}),
    ADD_MEMBER_SEEN_MOVIES: (held, {seen}) => ({...held, seen}),
  },
);
