import type {TagsChange} from '../core/tags';
import type {MemberCounters} from '../members/types';
import type {Article, Character, Friend, Genres, Tag} from '../shows/types';

export interface Movie {
  id: number;
  title: string;
  other_title?: {language: string; title: string};
  tagline?: string;
  synopsis?: string;
  director?: string;
  language?: string;
  genres?: string[];
  /** Seconds. */
  length?: number;
  /** "0000-00-00" and "0" stand for unknown, here and below. */
  release_date?: string;
  /** When present, this date decides whether the movie is out. */
  original_release_date?: string;
  followers?: number;
  comments?: number;
  notes?: {mean: number; total: number; user: number};
  poster?: string | null;
  backdrop?: string | null;
  trailer?: string;
  tmdb_id?: number;
  resource_url?: string;
  platforms_svod?: {id: number; name: string; logo: string; link_url: string}[];
  platform_links?: {link: string; platform: string}[];
  /** The relation of the member whose list this is; in answers about one movie, the signed-in member's. */
  user?: MovieUser;
  auth_user?: MovieUser;
}

/** Where a movie stands with a member: -1 nowhere, 0 to watch, 1 watched, 2 won't watch. */
export type MovieState = -1 | 0 | 1 | 2;

export interface MovieUser {
  in_account: boolean;
  status: MovieState;
  favorited?: boolean;
  /** When the member watched it. */
  date?: string;
  tags?: string;
  friends_watched?: Friend[];
  friends_want_to_watch?: Friend[];
}

export interface SimilarMovie {
  id: number;
  movie_id: number;
  movie_title: string;
  poster?: string | null;
}

/** What the member did with a movie. Without the record, it was kept until there is a connection. */
interface Changed {
  movieId: number;
  movie?: Movie;
}

export interface MoviesPayloads {
  /** What a change does, and what it adds to the member's counters. */
  MOVIE_CHANGED: {
    movieId: number;
    user: Partial<MovieUser>;
    note?: number;
    tags?: TagsChange;
    counters?: MemberCounters;
  };
  ADD_MOVIE: Changed & {state: MovieState; note?: number};
  REMOVE_MOVIE: Changed;
  RATE_MOVIE: Changed & {note: number};
  ADD_MOVIE_FAVORITE: Changed;
  REMOVE_MOVIE_FAVORITE: Changed;
  /** The service answers with all of the member's tags. */
  MOVIE_TAGGED: {movieId: number; tags?: Tag[]};

  FETCH_MANY_MOVIES: {movies: Movie[]};
  FETCH_MEMBER_MOVIES: {
    memberId: number | null;
    state?: MovieState;
    start?: number;
    limit?: number;
    order?: string;
    released?: number;
    tags?: string;
    excluded_tags?: string;
    total?: number;
    movies: Movie[];
  };
  FETCH_FAVORITE_MOVIES: {memberId: number | null; total: number; movies: Movie[]};
  FETCH_DISCOVER_MOVIES: {type: 'popular' | 'upcoming'; page: number; movies: Movie[]};
  FIND_MOVIES: {title: string; movies: Movie[]};
  /** From the device, until the service has answered. */
  MOVIES_RESTORED: {type?: 'popular' | 'upcoming'; movies: Movie[]};
  FETCH_MOVIE_ARTICLES: {movieId: number; articles: Article[]};
  FETCH_MOVIE_CHARACTERS: {movieId: number; characters: Character[]};
  FETCH_SIMILAR_MOVIES: {movieId: number; similars: SimilarMovie[]};
  FETCH_MOVIE_GENRES: {genres: Genres};
  FETCH_MOVIE_TAGS_LIST: {tags: Tag[]};
}
