import type {AppleCredential} from '#/app/platform/apple';
import {DeviceConfig} from '#/app/services/deviceConfig';
import type {Post} from '#/sdk/blog/types';
import type {Comment} from '#/sdk/comments/types';
import type {KeptChange} from '#/sdk/core/outbox';
import type {ById} from '#/sdk/core/records';
import type {Member, MemberStats, Notification, YearStats} from '#/sdk/members/types';
import type {Movie} from '#/sdk/movies/types';
import type {Episode, Show} from '#/sdk/shows/types';
import type {TimelineEvent} from '#/sdk/timelines/types';
import type {Written} from '../drafts';
import {asFilters} from './filters';
import {account, accountEach, device, deviceWords, each, secret, secretWords} from './places';
import {afterDays, daily, monthly, prompt} from './prompts';

export interface Account {
  login: string;
  id: number;
  /** The suffix of this account's keys. */
  storageKey: string;
}

/** The member's record, without the lists that have their own entries. */
export type MemberRecord = Omit<Member, 'shows' | 'movies' | 'favorites' | 'favorite_movies' | 'in_account'>;

/** How far a track was heard, in seconds. */
export interface ListeningPosition {
  uuid: string;
  currentTime: number;
  duration: number;
}

interface PlatformShows {
  name: string;
  shows: Show[];
}

/** The progress of the onboarding, and the picks. */
export interface OnboardingData {
  step: number;
  shows?: ById<Show> | Show[];
  moviesSeen?: ById<Movie>;
  moviesNotSeen?: ById<Movie>;
}

interface AfterSignUp {
  wantsNewsletters?: boolean;
  avatarUrl?: string;
  tvTimeUserId?: number | string;
}

type Movies = ById<Movie>;
/** The state of one screen, which alone knows its type. */
type OfScreen = object;

/** Can be loaded again: an update deletes it, and `emptyCache`. */
export const cache = {
  popularPictures: device<string[]>('@TL_POPULAR_PICTURES', []),
  newEpisodesCount: device('@TL_STORAGE_NEW_EPISODES', 0),

  notifications: account<Notification[]>('@TL_STORAGE_NOTIFICATIONS', []),
  discoverShows: account<readonly Show[]>('@TL_STORAGE_DISCOVER_SHOWS', []),
  /** The country and the day that they are of. */
  discoverShowsOf: account<string>('@TL_STORAGE_DISCOVER_SHOWS_OF', ''),
  discoverPlatformsShows: account<ById<PlatformShows>>('@TL_STORAGE_DISCOVER_PLATFORMS_SHOWS', {}),
  movies: account<Movies | null>('@TL_STORAGE_MOVIES', null),
  popularMovies: account<Movies | null>('@TL_STORAGE_POPULAR_MOVIES', null),
  upcomingMovies: account<Movies | null>('@TL_STORAGE_UPCOMING_MOVIES', null),
  favoriteMovies: account<Pick<Movie, 'id' | 'title'>[]>('@TL_STORAGE_FAVORITE_MOVIES', []),
  favoriteComments: account<Comment[]>('@TL_STORAGE_FAVORITE_COMMENTS', []),
  timelineEvents: account<TimelineEvent[]>('@TL_TIMELINE_EVENTS', []),
  /** What those events are about. Earlier versions kept no movies. */
  timelineSubjects: account<{episodes: Episode[]; shows: Show[]; movies?: Movie[]} | null>(
    '@TL_TIMELINE_SUBJECTS',
    null,
  ),
  /** What their cards show, by the row of the home. */
  homePosts: account<Record<string, Post[]>>('@TL_STORAGE_HOME_POSTS', {}),
  /** The latest ones, with their texts. */
  articles: account<Post[]>('@TL_STORAGE_ARTICLES', []),
  /** How many episodes the member could rate, and the day for which that holds: none after a mark or a rating. */
  unratedEpisodes: account<{total: number; day: string} | null>('@TL_STORAGE_UNRATED_EPISODES', null),
  agenda: account<OfScreen>('@TL_STORAGE_AGENDA', {}),
  episodesToSee: account<OfScreen>('@TL_STORAGE_EPISODES_TO_SEE', {}),
  friendsList: account<{userId?: number; friends?: Member[]}>('@TL_MEMBER_FRIENDS', {}),
  memberStats: account<Record<string, YearStats>>('@TL_MEMBER_STATS', {}),
  memberStatsPreview: account<MemberStats>('@TL_MEMBER_STATS_PREVIEW', {}),
};

/** What the member did by the way: only `emptyCache` deletes it. */
export const habits = {
  searchFilterTutorial: device('@TL_SEARCH_FILTER_TUTORIAL_DISABLED', false),
  recentSearch: account<string[]>('@TL_STORAGE_RECENT_SEARCH', []),
  /** Whether the agenda's calendar is folded. */
  calendar: account<OfScreen>('@TL_STORAGE_CALENDAR', {}),
};

/** One value per id. `emptyCache` deletes favourites and items for every account. */
const lists = {
  minimizedActivePoll: each('@MINIMIZE_ACTIVE_POLL', false),
  homeAPIBannerHidden: each('@HOME_API_BANNER_HIDDEN_', false),
  favoriteShows: accountEach<number, (Show | undefined)[]>('@TL_STORAGE_FAVORITE_SHOWS', []),
  memberAllItems: accountEach<'shows' | 'movies', (Show | Movie)[]>('@TL_MEMBER_ALL_ITEMS', []),
  /**
   * Made without a connection, or not answered yet: what the service has still to be told, in order. By the member's
   * id, so that no change is sent for anybody else.
   */
  changesToSend: each<readonly (KeptChange & {version?: string})[]>('@TL_CHANGES_TO_SEND_', []),
  /**
   * Up to which episode they have watched shows that they added, until the service has the mark: its code by show, or
   * null for the latest.
   */
  watchedSoFar: each<Record<number, string | null>>('@TL_CHANGES_TO_SEND_SO_FAR_', {}),
  /** What a new member chose with the account, until the service has it. By the member's id. */
  afterSignUp: each<AfterSignUp | null>('@TL_CHANGES_TO_SEND_SIGN_UP_', null),
  /** What they have written and not sent, by the member's id. */
  drafts: each<Record<string, Written>>('@TL_DRAFTS_', {}),
};

const settings = {
  /** The phone on which the changes to send were made. */
  changesMadeOn: deviceWords('@TL_CHANGES_TO_SEND_FROM', null),

  // Who is signed in, and the accounts that can be
  token: secretWords('@TL_TOKEN'),
  previousToken: secretWords('@TL_PREVIOUS_TOKEN'),
  /** By member token. */
  accounts: secret<Record<string, Account>>('@TL_ACCOUNTS'),
  /** Apple tells a member's address once, at the first sign-in. */
  currentAAC: secret<Pick<AppleCredential, 'user' | 'email'>>('@AAC'),
  login: deviceWords('@TL_LL', null),
  userInfos: account<MemberRecord | null>('@TL_STORAGE_USER_INFOS', null),
  filters: account('@TL_FILTER', null, asFilters),

  // The way in
  onboardingStarted: device('@TL_STORAGE_ONBOARDING_STARTED', false),
  onboardingCompleted: device('@TL_ONBOARDING', false),
  fromAddAccount: device('@TL_STORAGE_FROM_ADD_ACCOUNT', false),
  onboardingData: account<OnboardingData | null>('@TL_STORAGE_ONBOARDING_DATA', null),
  installedPlatformsVerified: device('@INSTALLED_PLATFORMS', false),
  /** After a restart by the app itself: the link to follow instead of the launch link, or "reload" for none. */
  deeplinkRestart: device<string | null>('DEEPLINK_RESTART', null),
  /** When the app last restarted after an error that had taken all of it down. */
  restartedAfterError: device('@TL_RESTARTED_AFTER_ERROR', 0),
  /** The lists are those of an earlier version. They show until newer ones have come. */
  cacheOutdated: device('@TL_CACHE_OUTDATED', false),
  lastVersionStored: device<string>('@TL_VERSION', '1'),

  // Chosen by the member
  userPreferedLocale: deviceWords('@TL_LOCALE', DeviceConfig.getDeviceLocale()),
  userPreferedContentLanguage: deviceWords('@TL_CONTENT_LANGUAGE', 'original'),
  /** 0 is Sunday. */
  userPreferedFirstWeekDay: device<number | null>('@TL_FIRST_WEEK_DAY', null),
  accessibilityTextSize: device('@TL_ACCESSIBILITY_TEXT_SIZE', 0),

  // Questions that come up now and then
  ratingFeatureCheck: prompt('@RATING_FEATURE_CHECK', daily(7)),
  ratingLastShowsFeatureCheck: prompt('@RATING_LAST_SHOWS_FEATURE_CHECK', daily(6)),
  socioDemoModaleCheck: prompt('@SOCIO_DEMO_MODALE_CHECK', afterDays(12, 12)),
  platformsFeatureCheck: prompt('@PLATFORMS_FEATURE_CHECK', monthly),
  enablePlatformsFeatureCheck: device('@ENABLE_PLATFORMS_FEATURE_CHECK', false),
  displayRatingModule: device('@TL_DISPLAY_RATING', true),
  ratingLaunchCount: device('@TL_RATING_LAUNCH_COUNT', 0),

  /** When the app was last left with the to-watch list loaded, in seconds. */
  episodesListLastDateCheck: device<number | null>('@EPISODES_LIST_LAST_DATE_CHECK', null),
  elevatorCount: device('@TL_ELEVATOR_COUNT', 0),
  /** The position in each track, the latest first. */
  playerAudio: device<(ListeningPosition & {timestamp: number})[]>('VQ:PlayerAudio', []),
};

/**
 * Everything that the app keeps on the device between runs, each with its type, its key and, if the type has none, a
 * default: `AppStorage.filters.get()`, `.set(filters)` and `.remove()`, all synchronous. An account's values are those
 * of the current one, unless the last argument is another's suffix.
 */
export const AppStorage = {...cache, ...habits, ...lists, ...settings};
