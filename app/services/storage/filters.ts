import type {Tag} from '#/sdk/shows/types';
import {DeviceConfig} from '../deviceConfig';

/** Something picked in the advanced search. */
export interface SearchChoice {
  id: number | string;
  key: string;
  text: string;
}

type ShowOrder = `FILTER_SHOW_${
  | 'LAST_SEEN'
  | 'LAST_ADDED'
  | 'RATING'
  | 'MEMBER_RATING'
  | 'ALPHA'
  | 'PERCENT'
  | 'TIME'
  | 'EPISODE'}`;
type MovieOrder = `FILTER_MOVIE_${
  | 'ADDED'
  | 'REVERSED_ADDED'
  | 'ALPHA'
  | 'REVERSED_ALPHA'
  | 'RECENT_RELEASE'
  | 'OLD_RELEASE'
  | 'MORE_LENGTH'
  | 'LESS_LENGTH'
  | 'SVOD'}`;
type EpisodesOrder = `FILTER_EPISODES_${
  | 'SMART'
  | 'ACCOUNT'
  | 'ALPHA'
  | 'REVERSED_ALPHA'
  | 'RECENT_DATE'
  | 'OLD_DATE'
  | 'MORE_PROGRESS'
  | 'LESS_PROGRESS'
  | 'MORE_EPISODES'
  | 'LESS_EPISODES'
  | 'PREFERED_ONES'
  | 'SVOD'}`;
type EpisodesLimit = `FILTER_EPISODES_LIMIT_${'ONE' | 'THREE' | 'FIVE'}`;
type TabOrder = `FILTER_TAB_${'HOME' | 'AGENDA' | 'EPISODES' | 'FEED' | 'PROFILE'}`;

/** The kinds of push messages. The last two only set the badge on the app's icon, which needs iOS. */
export type PushKind = 'notifications' | 'unread' | 'unseen';

const unset = <T>() => null as T | null;
const none = <T>() => [] as T[];
const oneOf = <T>(value: T) => value;

/**
 * The member's settings for lists and screens, with their defaults. Each account has its own.
 *
 *     dispatch({type: 'FILTER_AGENDA_ORDER', payload: 'FILTER_AGENDA_SHOWS'})
 *     dispatch({type: 'FILTER_PROFILE_ADD', payload: 'FILTER_PROFILE_OPTION_SPOILER'}) // on; …REMOVE: off
 */
export const getDefaultFilters = () => ({
  /** The lists of shows on a profile: the states shown on the member's own, then on others'. */
  shows: {
    FILTER_SHOW_CURRENT: true,
    FILTER_SHOW_ACTIVE: true,
    FILTER_SHOW_NOTSTARTED: true,
    FILTER_SHOW_COMPLETE: true,
    FILTER_SHOW_STOPPED: false,
    FILTER_SHOW_ARCHIVE: false,
    FILTER_SHOW_ARCHIVE_FINISHED: false,
    FILTER_SHOW_ARCHIVE_NOT_STARTED: false,
    FILTER_USER_SHOW_CURRENT: true,
    FILTER_USER_SHOW_ACTIVE: true,
    FILTER_USER_SHOW_NOTSTARTED: true,
    FILTER_USER_SHOW_COMPLETE: true,
    FILTER_USER_SHOW_STOPPED: false,
    FILTER_USER_SHOW_ARCHIVE: false,
    FILTER_USER_SHOW_ARCHIVE_FINISHED: false,
    FILTER_USER_SHOW_ARCHIVE_NOT_STARTED: false,
    FILTER_SHOW_ORDER: oneOf<ShowOrder>('FILTER_SHOW_LAST_SEEN'),
    FILTER_SHOW_TAGS_INCLUDED: none<Tag>(),
    FILTER_SHOW_TAGS_EXCLUDED: none<Tag>(),
  },
  movies: {
    FILTER_MOVIE_COMING_SOON: true,
    FILTER_MOVIE_NOT_SEEN: true,
    FILTER_MOVIE_SEEN: true,
    FILTER_USER_MOVIE_COMING_SOON: true,
    FILTER_USER_MOVIE_NOT_SEEN: true,
    FILTER_USER_MOVIE_SEEN: true,
    FILTER_MOVIE_ORDER: oneOf<MovieOrder>('FILTER_MOVIE_ADDED'),
    FILTER_MOVIE_TAGS_INCLUDED: none<Tag>(),
    FILTER_MOVIE_TAGS_EXCLUDED: none<Tag>(),
  },
  episodes: {
    /** The order of the shows in the to-watch list, and the number of episodes of each. */
    FILTER_EPISODES_ORDER: oneOf<EpisodesOrder>('FILTER_EPISODES_SMART'),
    FILTER_EPISODES_LIMIT: oneOf<EpisodesLimit>('FILTER_EPISODES_LIMIT_ONE'),
    /** Of a season's episodes. */
    FILTER_EPISODES_SORT_ORDER: oneOf<`FILTER_EPISODES_SORT_${'ASC' | 'DESC'}`>('FILTER_EPISODES_SORT_ASC'),
  },
  seasons: {FILTER_SEASON_ORDER: oneOf<`FILTER_SEASON_${'ASC' | 'DESC'}`>('FILTER_SEASON_ASC')},
  comments: {FILTER_COMMENTS_ORDER: oneOf<`FILTER_COMMENTS_${'RECENT' | 'OLD'}`>('FILTER_COMMENTS_RECENT')},
  agenda: {FILTER_AGENDA_ORDER: oneOf<`FILTER_AGENDA_${'BOTH' | 'SHOWS' | 'MOVIES'}`>('FILTER_AGENDA_BOTH')},
  profile: {
    // Options that the service stores too.
    FILTER_PROFILE_EPISODE_SPECIALS: true,
    FILTER_PROFILE_EPISODE_GLOBAL: true,
    FILTER_PROFILE_OPTION_NOTATION: true,
    FILTER_PROFILE_NOTIF_NEWS: true,
    FILTER_PROFILE_NEWSLETTERS: true,
    FILTER_PROFILE_TWITTER_AUTOSHARE: false,
    FILTER_PROFILE_COUNTRY: DeviceConfig.getDeviceCountry(),
    /** Null until the member's record or a language screen sets them, like the next two. */
    FILTER_PROFILE_UI_LANG: unset<string>(),
    /** "original" or a language, for the titles of shows and movies. */
    FILTER_PROFILE_CONTENT_LANG: unset<string>(),
    /** "all" or a language. */
    FILTER_PROFILE_COMMENT_LANG: unset<string>(),

    // Options of this device. `true` turns these off: autoplay, radio, spoiler tags, animations,
    // transitions.
    FILTER_PROFILE_OPTION_VIDEO_AUTOPLAY: false,
    FILTER_PROFILE_OPTION_RADIO: false,
    FILTER_PROFILE_OPTION_SPOILER: true,
    FILTER_PROFILE_OPTION_ANIMATIONS: false,
    FILTER_PROFILE_OPTION_TRANSITIONS: false,
    FILTER_TAB_ORDER: oneOf<TabOrder>('FILTER_TAB_HOME'),
    FILTER_PROFILE_LINK_FB: false,
    FILTER_PROFILE_LINK_TWITTER: false,

    // Pushes, each kind with the id of its subscription.
    FILTER_PROFILE_OPTION_PUSH: true,
    FILTER_PROFILE_OPTION_PUSH_NOTIF: true,
    FILTER_PROFILE_OPTION_PUSH_NOTIF_ID: unset<number>(),
    FILTER_PROFILE_OPTION_PUSH_UNSEEN: true,
    FILTER_PROFILE_OPTION_PUSH_UNSEEN_ID: unset<number>(),
    FILTER_PROFILE_OPTION_PUSH_UNREAD: true,
    FILTER_PROFILE_OPTION_PUSH_UNREAD_ID: unset<number>(),
    /** The number on the app's icon, and whether it counts notifications or episodes. */
    FILTER_PROFILE_OPTION_PUSH_BADGE: true,
    FILTER_BADGE_ORDER: oneOf<'unread' | 'unseen'>('unread'),
  },
  search: {
    FILTER_SEARCH_ENABLED: true,
    FILTER_SEARCH_SHOWS_PLATFORMS: none<SearchChoice>(),
    FILTER_SEARCH_SHOWS_GENRES: none<SearchChoice>(),
    FILTER_SEARCH_SHOWS_DIFFUSIONS: none<SearchChoice>(),
    FILTER_SEARCH_SHOWS_YEARS: none<SearchChoice>(),
    FILTER_SEARCH_SHOWS_CHAINES: none<SearchChoice>(),
    FILTER_SEARCH_SHOWS_DUREES: none<SearchChoice>(),
    FILTER_SEARCH_SHOWS_COUNTRIES: none<SearchChoice>(),
    FILTER_SEARCH_SHOWS_OPTIONS: none<SearchChoice>(),
    FILTER_SEARCH_SHOWS_SORT: none<SearchChoice>(),
    FILTER_SEARCH_MOVIES_PLATFORMS: none<SearchChoice>(),
    FILTER_SEARCH_MOVIES_GENRES: none<SearchChoice>(),
    FILTER_SEARCH_MOVIES_DIFFUSIONS: none<SearchChoice>(),
    FILTER_SEARCH_MOVIES_YEARS: none<SearchChoice>(),
    FILTER_SEARCH_MOVIES_CASTING: none<SearchChoice>(),
    FILTER_SEARCH_MOVIES_OPTIONS: none<SearchChoice>(),
    FILTER_SEARCH_MOVIES_SORT: none<SearchChoice>(),
  },
});

export type FilterSections = ReturnType<typeof getDefaultFilters>;

/** The stored settings of an account. Any may be missing. */
export type StoredFilters = {[S in keyof FilterSections]?: Partial<FilterSections[S]>};

type ProfileSetting = keyof NonNullable<StoredFilters['profile']>;

/** Settings of the profile that are stored under other names, those of the service. */
const storedNames: {[K in ProfileSetting]?: string} = {
  FILTER_PROFILE_EPISODE_SPECIALS: 'specials',
  FILTER_PROFILE_EPISODE_GLOBAL: 'global',
  FILTER_PROFILE_OPTION_NOTATION: 'notation',
  FILTER_PROFILE_OPTION_VIDEO_AUTOPLAY: 'youtube_autoplay',
  FILTER_PROFILE_OPTION_RADIO: 'radio',
  FILTER_PROFILE_OPTION_SPOILER: 'spoiler',
  FILTER_PROFILE_NEWSLETTERS: 'newsletters',
  FILTER_PROFILE_NOTIF_NEWS: 'notification_news',
  FILTER_PROFILE_OPTION_PUSH_NOTIF: 'notifications',
  FILTER_PROFILE_OPTION_PUSH_NOTIF_ID: 'notifications_ID',
  FILTER_PROFILE_OPTION_PUSH_UNSEEN: 'unseen',
  FILTER_PROFILE_OPTION_PUSH_UNSEEN_ID: 'unseen_ID',
  FILTER_PROFILE_OPTION_PUSH_UNREAD: 'unread',
  FILTER_PROFILE_OPTION_PUSH_UNREAD_ID: 'unread_ID',
};
const names = Object.fromEntries(Object.entries(storedNames).map(([name, stored]) => [stored, name]));

function rename(filters: StoredFilters | null, to: Record<string, string>): StoredFilters | null {
  const profile = Object.entries(filters?.profile ?? {}).map(([name, value]) => [to[name] ?? name, value]);
  return filters && {...filters, profile: Object.fromEntries(profile)};
}

export const asFilters = {
  read: (text: string) => rename(JSON.parse(text), names),
  write: (filters: StoredFilters | null) => JSON.stringify(rename(filters, storedNames)),
};
