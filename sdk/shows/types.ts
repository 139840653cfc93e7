import type {ById} from '../core/records';
import type {TagsChange} from '../core/tags';
import type {MemberCounters} from '../members/types';
import type {Subtitle} from '../subtitles/types';

export type ShowStatus =
  'Continuing' | 'In Production' | 'Pilot' | 'On Hiatus' | 'Planned' | 'Canceled' | 'Ended';

export interface Show {
  id: number;
  title: string;
  original_title?: string;
  description?: string;
  status?: ShowStatus;
  /** Year of the first airing, 0 when unknown. */
  creation?: number;
  seasons?: number;
  episodes?: number;
  /** Minutes per episode. */
  length?: number;
  network?: string;
  genres?: Record<string, string>;
  showrunners?: {id: number; name: string; picture: string | null}[];
  followers?: number;
  comments?: number;
  notes?: {total: number; mean: number; user: number};
  images?: {poster: string | null; show?: string | null};
  /** The short records of lists carry the poster here. */
  poster?: string | null;
  trailer?: string;
  next_trailer?: string;
  next_trailer_host?: string;
  resource_url?: string;
  thetvdb_id?: number;
  platforms?: {svods: PlatformOffer[]; vod: PlatformOffer[]; forced: PlatformOffer[]};
  /** In short records: country code to offers. */
  svods?: Record<string, PlatformOffer[]>;
  seasons_details?: Season[];
  in_account?: boolean;
  /** Missing: not known. Null: the member does not follow the show. */
  user?: ShowUser | null;
}

/** The member's part of a show. */
export interface ShowUser {
  remaining?: number;
  /** Progress, 0 to 100. */
  status?: number;
  note?: number;
  archived?: boolean;
  favorited?: boolean;
  /** Code of the last episode watched. */
  last?: string;
  next?: {id: number; title: string; code: string; date: string} | null;
  /** The member's own tags, joined with ",". */
  tags?: string;
  friends_watching?: Friend[];
}

export interface Friend {
  id: number;
  login: string;
  note?: number;
}

export interface PlatformOffer {
  id: number;
  name: string;
  logo: string;
  link_url: string;
  /** Instead of the name and its link, in some lists. */
  platform?: string;
  link?: string;
  available?: {first: number; last: number};
}

export interface Season {
  number: number;
  episodes: number;
  seen: boolean;
  hidden: boolean;
  has_subtitles?: boolean;
  note?: number;
  notes?: {mean: number; user: number};
}

export interface Episode {
  id: number;
  title: string;
  /** "S02E03" */
  code: string;
  season: number;
  episode: number;
  /** Number within the whole show, 0 when unknown. */
  global: number;
  special: number;
  date: string;
  description?: string;
  director?: string;
  writers?: string[];
  characters?: Character[];
  youtube_id?: string | null;
  platform_links?: {platform: string; link: string}[];
  comments?: number;
  seen_total?: number;
  note?: {mean: number; user: number};
  resource_url?: string;
  thetvdb_id?: number;
  subtitles?: Subtitle[];
  watched_by?: Friend[];
  /** Came out since the moment that the to-watch list was asked about. */
  is_new?: boolean;
  hidden?: boolean;
  show: EpisodeShow;
  user?: EpisodeUser;
}

/** A search for an episode promises no more. */
export type FoundEpisode = Pick<Episode, 'id' | 'title'> & Partial<Episode>;

/** The short show that an episode carries. */
export interface EpisodeShow {
  id: number;
  title: string;
  in_account?: boolean;
  poster?: string | null;
  remaining?: number;
  progress?: number;
  minutes_remaining?: number;
}

/** The member's part of an episode. */
export interface EpisodeUser {
  seen?: boolean;
  seen_date?: string | null;
  hidden?: boolean;
  downloaded?: boolean;
  friends_watched?: Friend[];
}

/** Somebody in a title, and who plays them. "invalid" stands for no name. */
export interface Character {
  id: number;
  name: string;
  actor: string;
  picture: string | null;
  person_id?: number;
  movie_id?: number;
}

export interface Picture {
  id: number;
  url: string;
  width: number;
  height: number;
  date: string;
}

export interface Video {
  id: number;
  host: string;
  slug: string;
  url: string;
  title: string;
  date: string;
  season?: number;
  show?: Show;
}

export interface Tag {
  tag: string;
}

/** The names of genres, by their keys. */
export type Genres = Record<string, string>;

/** A blog post about a title. */
export interface Article {
  id: number;
  title: string;
  image: string | null;
  date: string;
}

export interface SimilarShow {
  id: number;
  show_id: number;
  show_title: string;
  images?: Show['images'];
}

/** A member's relation to a show, as the lists of members keep it. */
export interface ShowInfos {
  id: number;
  infos: {note?: number} & ShowUser;
}

/** What the list of episodes to watch may be asked for. */
export interface ToWatchParams {
  userId?: number;
  page?: number;
  showsLimit?: number;
  /** Episodes per show. */
  limit?: 'season' | number;
  order?: string;
  released?: number;
  specials?: boolean;
  subtitles?: string;
  /** Marks what came out after this moment, in seconds, as new. */
  since?: number;
}

/** An entry of the to-watch answer: a show with its episodes left to watch. */
export interface ShowToWatch extends Show {
  unseen: Episode[];
}

/** What the member did with a show. Without the record, it was kept until there is a connection. */
interface ShowChanged {
  showId: number;
  show?: Show;
}

/** An episode's place in the story. */
export type Place = {showId: number} & Pick<Episode, 'season' | 'episode' | 'date'>;

/** What a change adds to numbers, until the service has counted again. */
interface Counted {
  /** By show, to the episodes that are left of it. */
  left?: ById<number>;
  /** To the member's own, in which nothing is left of a show that was put away. */
  counters?: MemberCounters;
}

export interface ShowsPayloads {
  // What changes do

  /** Null stands for a show that the member doesn't follow. */
  SHOW_CHANGED: Pick<Counted, 'counters'> & {
    showId: number;
    user: ShowUser | null;
    /** How many episodes are left of a show that is followed from now on. */
    remaining?: number;
    tags?: TagsChange;
  };
  EPISODES_CHANGED: Counted & {
    episodeIds: readonly number[];
    /** All episodes up to here are meant as well, also those that are read later. */
    upTo?: Place;
    user: EpisodeUser;
    /** The seasons that this finishes, or begins again. */
    seasons?: readonly {showId: number; season: number; seen: boolean}[];
  };
  EPISODE_NOTE_CHANGED: {episodeId: number; note: number};
  SEASON_CHANGED: Counted & {
    showId: number;
    season: number;
    hidden?: boolean;
    note?: number;
    /** What is out by the moment of the change was watched, or is to be watched again. */
    seen?: boolean;
    at?: number;
  };

  // What has happened

  ADD_SHOW: ShowChanged;
  REMOVE_SHOW: ShowChanged;
  ADD_SHOW_ARCHIVE: ShowChanged;
  REMOVE_SHOW_ARCHIVE: ShowChanged;
  ADD_SHOW_FAVORITE: ShowChanged;
  REMOVE_SHOW_FAVORITE: ShowChanged;
  RATE_SHOW: ShowChanged & {note: number};
  ADD_SHOW_REACH: {response: unknown};

  MARK_EPISODE_AS_WATCHED: {episodeId: number; note?: number; episode?: Episode};
  MARK_MANY_EPISODE_AS_WATCHED: {episodeIds: readonly number[]};
  UNMARK_MANY_EPISODE_AS_WATCHED: {episodeIds: readonly number[]};
  /** Watched, or to be watched again. */
  SEASON_MARKED: {showId: number; season: number; note?: number};
  /** Hidden, collected, or no longer. */
  EPISODE_CHANGED: {episodeId: number; user: EpisodeUser};
  RATE_EPISODE: {episodeId: number; note: number; episode?: Episode};
  /** A season was hidden, shown again or rated. */
  SEASONS_ANSWERED: {showId: number; season: number; note?: number; seasons?: Season[]};

  FETCH_SEASONS: {showId: number; seasons: Season[]};

  FETCH_MANY_SHOWS: {showIds: number[]; shows: Show[]; url?: string};
  FETCH_EPISODE: {episodeId: number; episode: Episode};
  FETCH_EPISODE_BY_CODE: {code: string; episode: FoundEpisode};
  FETCH_MANY_EPISODES: {episodeIds: number[]; episodes: Episode[]};
  FETCH_LATEST_EPISODE: {showId: number; episode: Episode};
  FETCH_SHOW_EPISODES: {showId: number; episodes: Episode[]};
  FETCH_EPISODES_LIST: Omit<ToWatchParams, 'userId'> & {
    userId: number | null;
    total: number;
    shows: ShowToWatch[];
  };
  FETCH_MEMBER_SHOWS: {memberId: number | null; total: number; shows: Show[]};
  FETCH_FAVORITE_SHOWS: {memberId: number | null; total: number; shows: Show[]};
  FETCH_UNRATED_EPISODES: {userId: number | null; total: number; episodes: Episode[]};
  FETCH_UNRATED_SHOWS: {userId: number | null; totalShows: number; shows: Show[]};

  FETCH_SHOW_CHARACTERS: {showId: number; characters: Character[]};
  FETCH_SHOW_PHOTOS: {showId: number; photos: Picture[]};
  FETCH_SHOW_VIDEOS: {showId: number; videos: Video[]};
  FETCH_SHOW_ARTICLES: {showId: number; articles: Article[]};
  FETCH_SIMILAR_SHOWS: {showId: number; similars: SimilarShow[]};
  FETCH_SHOW_GENRES: {genres: Genres};
  FETCH_SHOW_INTEREST_GENRES: {showId: number; totalFound: number; genres: Genres};
  FETCH_SHOW_INTERESTS: {showId: number; shows: Show[]};
  FETCH_DISCOVER_SHOWS: {offset?: number; shows: Show[]};
  FETCH_DISCOVER_SHOWS_PLATFORMS: {offset?: number; shows: Show[]};
  FETCH_SHOWS_LIST: {page: number; limit: number; shows: Show[]};
  FETCH_POSTERS: {posters: string[]};
  FETCH_TAGS_LIST: {tags: Tag[]};
  /** The service answers with all of the member's tags. */
  SHOW_TAGGED: {showId: number; tags?: Tag[]};
}

/** All episodes in the store, grouped by show: a mark copies a few dozen records instead of thousands. */
export interface EpisodesByShow {
  byShow: ById<ById<Episode>>;
  /** Episode to its show. */
  showOf: ById<number>;
}
