import type {Badge} from '../badges/types';
import type {Movie} from '../movies/types';
import type {Service} from '../platforms/types';
import type {Show} from '../shows/types';

export interface Member {
  id: number;
  login: string;
  avatar?: string | null;
  profile_banner?: string | null;
  xp?: number;
  /** The year the member joined. */
  subscription?: number;
  locale?: string;
  valid_email?: boolean;
  fb_id?: string | number | null;
  apple_id?: string | null;
  twitterLogin?: string | null;
  /** The views that show ads. */
  ads?: Record<string, boolean>;
  badges?: Badge[];
  options?: MemberOptions;
  stats?: MemberCounters;
  /** Of another member: among the signed-in member's friends. Missing: not known. */
  in_account?: boolean;
  is_private?: boolean;
  is_blocked?: boolean;
  shows?: Show[];
  favorites?: Show[];
  movies?: Movie[];
  favorite_movies?: Movie[];
}

export interface MemberOptions {
  notation?: boolean;
  specials?: boolean;
  global?: boolean;
  mail_hebdo?: boolean;
  mail_mois?: boolean;
  notification_news?: boolean;
  twitter_auto?: boolean;
  country?: string;
  language?: string;
  /** "site_locale" means the member's `locale`. */
  comment_language?: string;
}

export type MemberCounters = Partial<
  Record<
    | 'shows'
    | 'shows_current'
    | 'shows_to_watch'
    | 'shows_finished'
    | 'shows_abandoned'
    | 'episodes'
    | 'episodes_to_watch'
    | 'movies'
    | 'movies_to_watch'
    | 'badges'
    | 'friends'
    | 'friends_of_friends'
    | 'time_on_tv'
    | 'time_to_spend'
    | 'progress'
    | 'member_since_days'
    | 'episodes_per_month'
    | 'five_stars_percent'
    | 'four-five_stars_total'
    | 'streak_days'
    | 'without_days'
    | 'written_words',
    number
  > &
    Record<'favorite_day' | 'favorite_genre', string>
>;

export interface Notification {
  id: number;
  /** One of some fifty kinds; an unknown one has a layout too. */
  type: string;
  ref_id: string;
  url?: string;
  title?: string;
  text: string;
  html: string;
  date: string;
  /** When the member read it; missing or empty while unread. */
  seen?: string | null;
  payload?: {
    type?: string;
    type_id?: number;
    title?: string;
    user?: string;
    user_id?: number;
    user_picture?: string;
    picture?: string;
    parent_id?: number;
    recipient?: string;
    show?: string;
    show_id?: number;
    show_title?: string;
    season?: string;
    code?: string;
    /** A badge's. */
    name?: string;
    /** Points won. */
    xp?: number;
    url?: string;
  };
}

export interface MemberStats {
  global?: Partial<
    Record<
      | 'episodes'
      | 'time'
      | 'remaining_eps'
      | 'remaining_time'
      | 'episodes_per_month'
      | 'shows'
      | 'movies'
      | 'movie_time'
      | 'movies_to_watch'
      | 'movie_remaining_time'
      | 'movies_per_month',
      number
    >
  >;
  months?: {month: string; watchedEps: number}[];
  ratings?: {rating: number; total: number}[];
  showsGenres?: Record<string, number>;
  moviesGenres?: Record<string, number>;
  year?: {watchedEps: number; watchedMovies: number};
}

export interface YearStats {
  watchedEps: number;
  addedShows: number;
  archivedShows: number;
  xp: number;
  fiveStars: number;
  badges: number;
  comments: number;
  watchedMovies: number;
  favoriteShowsGenre?: string;
  favoriteMoviesGenre?: string;
}

export interface SocioDemo {
  birthday?: number | string;
  genre?: number;
  csp?: number;
  hh_size?: number;
  hh_children?: number;
  hh_ages?: string | null;
  firstname?: string;
  lastname?: string;
  address1?: string;
  zipcode?: string;
  city?: string;
}

/** A member's record in the store: without the lists it came with, and with what later reads attached to it. */
export interface CachedMember extends Omit<Member, 'shows' | 'favorites' | 'movies' | 'favorite_movies'> {
  email?: string;
  sociodemo?: SocioDemo;
  yearStats?: Record<string, YearStats>;
  memberStats?: MemberStats;
  /** How many there are of what the member's page shows a few of. */
  totals?: {favoriteShows?: number; favoriteMovies?: number; comments?: number};
  /** When the picture was changed on this phone, in milliseconds: its address by id stays the same. */
  avatarEdition?: number;
  /** The service has refused to show them. */
  is_hidden?: boolean;
}

export interface MembersPayloads {
  FETCH_USER: {memberId: number; member: Member};
  FETCH_MEMBER: {memberId: number; member: Member};
  /** The service shows nothing of a private member to those who are no friends. */
  MEMBER_HIDDEN: {memberId: number};
  /** From the device, until the service has answered. */
  MEMBER_RESTORED: CachedMember;
  MEMBER_CHANGED: {
    memberId: number | null;
    changes?: Partial<CachedMember>;
    options?: MemberOptions;
    /** A streaming service, and whether they subscribe to it now. */
    service?: Pick<Service, 'id' | 'subscribed'>;
  };
  UPDATE_OPTION: {name: string; value: string | number | boolean};
  UPDATE_LOCALE: {locale: string};
  FETCH_MEMBER_BADGES: {memberId: number; badges: Badge[]};
  FETCH_MEMBER_EMAIL: {email: string};
  UPDATE_MEMBER_EMAIL: {email: string};
  UPDATE_MEMBER_PASSWORD: undefined;
  FETCH_NOTIFICATIONS_LIST: {notifications: Notification[]};
  MARK_ALL_NOTIFICATIONS_AS_READ: {seen: string};
  MARK_NOTIFICATION_AS_READ: {notificationId: number; seen: string};
  DELETE_NOTIFICATION: {notificationId: number};
  FETCH_MEMBER_SOCIO_DEMO: {sociodemo: SocioDemo};
  POST_MEMBER_SOCIO_DEMO: {sociodemo: SocioDemo};
  FETCH_MEMBER_STATS: {userId: number; memberStats: MemberStats};
  FETCH_MEMBER_YEAR_STATS: {memberId?: number; year: number; stats: YearStats};
}
