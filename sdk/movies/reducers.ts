import {type ById, pluckIds, uniqueBy, withOwnRating, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import {withTags} from '../core/tags';
import type {Member} from '../members/types';
import type {Article, Character, Genres, Tag} from '../shows/types';
import type {Movie, MovieUser, SimilarMovie} from './types';

type Movies = ById<Movie>;

/** Adds movies, or lays them over what is known: lists say less of them, and of the member's part. */
const withMovies = (state: Movies, found: readonly Movie[]) =>
  withRecords(
    state,
    found.map(movie => {
      // Those on the device may have ids and states as text.
      const id = Number(movie.id);
      const user = movie.user && {
        ...state[id]?.user,
        ...movie.user,
        status: Number(movie.user.status ?? -1) as -1,
      };
      return {...movie, id, ...(user && {user})};
    }),
  );
const addMovie = (state: Movies, {movie}: {movie?: Movie}) => (movie ? withMovies(state, [movie]) : state);
const addMovies = (state: Movies, payload: {movies: Movie[]}) => withMovies(state, payload.movies);

/** Another member's list says what that one makes of a movie, and beside it what the signed-in one does. */
const addMoviesOf = (state: Movies, memberId: number | null, movies: readonly Movie[], me: number | null) =>
  withMovies(
    state,
    movies.map(({auth_user, ...movie}) => {
      if (memberId === me) return movie;
      const {user, ...record} = withOwnRating(movie, state[Number(movie.id)]);
      return auth_user ? {...record, user: auth_user} : record;
    }),
  );
const addListed = (state: Movies, payload: {memberId: number | null; movies: Movie[]}, me: number | null) =>
  addMoviesOf(state, payload.memberId, payload.movies, me);
const addMoviesOfMember = (
  state: Movies,
  {memberId, member}: {memberId: number; member: Member},
  me: number | null,
) => addMoviesOf(state, memberId, [...(member.movies ?? []), ...(member.favorite_movies ?? [])], me);

/** Every movie that is known, with the signed-in member's part. */
export const movies = slice<Movies>(EMPTY, {
  FETCH_MANY_MOVIES: addMovies,
  FETCH_DISCOVER_MOVIES: addMovies,
  FIND_MOVIES: addMovies,
  // What was read since the start is newer, and may be less.
  MOVIES_RESTORED: (state, payload) => withMovies(addMovies(EMPTY, payload), Object.values(state)),
  FETCH_MEMBER_MOVIES: addListed,
  FETCH_FAVORITE_MOVIES: addListed,
  FETCH_USER: (state, payload) => addMoviesOfMember(state, payload, payload.memberId),
  FETCH_MEMBER: addMoviesOfMember,
  ADD_MOVIE: addMovie,
  REMOVE_MOVIE: addMovie,
  RATE_MOVIE: addMovie,
  ADD_MOVIE_FAVORITE: addMovie,
  REMOVE_MOVIE_FAVORITE: addMovie,
  MOVIE_CHANGED: (state, {movieId, user, note, tags}) => {
    const movie = state[movieId];
    if (!movie) return state;
    const part: MovieUser = {in_account: false, status: -1, favorited: false, ...movie.user, ...user};
    if (tags) part.tags = withTags(part.tags, tags);
    const notes = note === undefined ? movie.notes : {mean: 0, total: 0, ...movie.notes, user: note};
    return {...state, [movieId]: {...movie, user: part, notes}};
  },
});

/** The ids of the movies to discover, by list. Nothing before the first answer. */
export const moviesDiscover = slice<{popular?: readonly number[]; upcoming?: readonly number[]}>(EMPTY, {
  FETCH_DISCOVER_MOVIES: (state, {type, page, movies: found}) => ({
    ...state,
    [type]: [...new Set([...((page > 0 && state[type]) || []), ...found.map(({id}) => Number(id))])],
  }),
  MOVIES_RESTORED: (state, {type, movies: kept}) =>
    type && !state[type] ? {...state, [type]: pluckIds(kept)} : state,
});

export const moviesCharacters = slice<ById<Character[]>>(EMPTY, {
  FETCH_MOVIE_CHARACTERS: (state, payload) => ({...state, [payload.movieId]: payload.characters}),
});

export const moviesSimilars = slice<ById<SimilarMovie[]>>(EMPTY, {
  FETCH_SIMILAR_MOVIES: (state, payload) => ({...state, [payload.movieId]: payload.similars}),
});

export const moviesArticles = slice<ById<Article[]>>(EMPTY, {
  FETCH_MOVIE_ARTICLES: (state, payload) => ({...state, [payload.movieId]: payload.articles}),
});

export const moviesGenres = slice<Genres>(EMPTY, {
  FETCH_MOVIE_GENRES: (_, payload) => payload.genres,
});

const replaceTags = (_: Tag[], payload: {tags: Tag[]}) => uniqueBy(payload.tags, ({tag}) => tag);

export const moviesTags = slice<Tag[]>([], {
  FETCH_MOVIE_TAGS_LIST: replaceTags,
  MOVIE_TAGGED: (state, {tags}) => (tags ? replaceTags(state, {tags}) : state),
});
