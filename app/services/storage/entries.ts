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
import {asFilters} from './filters';
import {account, accountEach, device, deviceWords, each, secret, secretWords} from './places';
import {afterDays, daily, monthly, prompt} from './prompts';

/*
 * Everything that the app stores on the device: its name in `AppStorage`, its type, its key and, if the type has none, a
 * default. `AppStorage` has `getX`, `setX` and `removeX` for each line.
 */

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

export interface PlatformShows {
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

type Movies = ById<Movie>;
/** The state of one screen, which alone knows its type. */
type OfScreen = object;

/** Can be loaded again: `emptyCache` deletes it. */
export const cache = {
  PopularPictures: device<string[]>('@TL_POPULAR_PICTURES', []),
  NewEpisodesCount: device('@TL_STORAGE_NEW_EPISODES', 0),
  SearchFilterTutorial: device('@TL_SEARCH_FILTER_TUTORIAL_DISABLED', false),

  Notifications: account<Notification[]>('@TL_STORAGE_NOTIFICATIONS', []),
  RecentSearch: account<string[]>('@TL_STORAGE_RECENT_SEARCH', []),
  DiscoverShows: account<readonly Show[]>('@TL_STORAGE_DISCOVER_SHOWS', []),
  DiscoverPlatformsShows: account<ById<PlatformShows>>('@TL_STORAGE_DISCOVER_PLATFORMS_SHOWS', {}),
  Movies: account<Movies | null>('@TL_STORAGE_MOVIES', null),
  PopularMovies: account<Movies | null>('@TL_STORAGE_POPULAR_MOVIES', null),
  UpcomingMovies: account<Movies | null>('@TL_STORAGE_UPCOMING_MOVIES', null),
  FavoriteMovies: account<Pick<Movie, 'id' | 'title'>[]>('@TL_STORAGE_FAVORITE_MOVIES', []),
  FavoriteComments: account<Comment[]>('@TL_STORAGE_FAVORITE_COMMENTS', []),
  TimelineEvents: account<TimelineEvent[]>('@TL_TIMELINE_EVENTS', []),
  /** What those events are about. */
  TimelineSubjects: account<{episodes: Episode[]; shows: Show[]} | null>('@TL_TIMELINE_SUBJECTS', null),
  HomePosts: account<Record<string, Post[]>>('@TL_STORAGE_HOME_POSTS', {}),
  AgendaStorage: account<OfScreen>('@TL_STORAGE_AGENDA', {}),
  CalendarStorage: account<OfScreen>('@TL_STORAGE_CALENDAR', {}),
  EpisodesToSee: account<OfScreen>('@TL_STORAGE_EPISODES_TO_SEE', {}),
  FriendsList: account<{userId?: number; friends?: Member[]}>('@TL_MEMBER_FRIENDS', {}),
  MemberStats: account<Record<string, YearStats>>('@TL_MEMBER_STATS', {}),
  MemberStatsPreview: account<MemberStats>('@TL_MEMBER_STATS_PREVIEW', {}),
};

/** One value per id. `emptyCache` deletes favourites and items for every account. */
export const lists = {
  MinimizedActivePoll: each('@MINIMIZE_ACTIVE_POLL', false),
  HomeAPIBannerHidden: each('@HOME_API_BANNER_HIDDEN_', false),
  FavoriteShows: accountEach<number, (Show | undefined)[]>('@TL_STORAGE_FAVORITE_SHOWS', []),
  MemberAllItems: accountEach<'shows' | 'movies', (Show | Movie)[]>('@TL_MEMBER_ALL_ITEMS', []),
  /**
   * Made without a connection, or not answered yet: what the service has still to be told, in order. By the member's id,
   * so that no change is sent for anybody else.
   */
  ChangesToSend: each<readonly KeptChange[]>('@TL_CHANGES_TO_SEND_', []),
};

export const settings = {
  // Who is signed in, and the accounts that can be
  Token: secretWords('@TL_TOKEN'),
  PreviousToken: secretWords('@TL_PREVIOUS_TOKEN'),
  /** By member token. */
  Accounts: secret<Record<string, Account>>('@TL_ACCOUNTS'),
  /** Apple tells a member's address and name once, at the first sign-in. */
  CurrentAAC: secret<Pick<AppleCredential, 'user' | 'email' | 'fullName'>>('@AAC'),
  Login: deviceWords('@TL_LL', null),
  UserInfos: account<MemberRecord | null>('@TL_STORAGE_USER_INFOS', null),
  Filters: account('@TL_FILTER', null, asFilters),

  // The way in
  OnboardingStarted: device('@TL_STORAGE_ONBOARDING_STARTED', false),
  OnboardingCompleted: device('@TL_ONBOARDING', false),
  FromAddAccount: device('@TL_STORAGE_FROM_ADD_ACCOUNT', false),
  OnboardingData: account<OnboardingData | null>('@TL_STORAGE_ONBOARDING_DATA', null),
  InstalledPlatformsVerified: device('@INSTALLED_PLATFORMS', false),
  /** After a restart by the app itself: the link to follow instead of the launch link, or "reload" for none. */
  DeeplinkRestart: device<string | null>('DEEPLINK_RESTART', null),
  /** The lists are those of an earlier version. They show until newer ones have come. */
  CacheOutdated: device('@TL_CACHE_OUTDATED', false),
  LastVersionStored: device<string>('@TL_VERSION', '1'),
  LastBuildNumberStored: device<string>('@TL_BUILD_NUMBER', '1'),

  // Chosen by the member
  UserPreferedLocale: deviceWords('@TL_LOCALE', DeviceConfig.getDeviceLocale()),
  UserPreferedContentLanguage: deviceWords('@TL_CONTENT_LANGUAGE', 'original'),
  /** 0 is Sunday. */
  UserPreferedFirstWeekDay: device<number | null>('@TL_FIRST_WEEK_DAY', null),
  AccessibilityTextSize: device('@TL_ACCESSIBILITY_TEXT_SIZE', 0),

  // Questions that come up now and then
  RatingFeatureCheck: prompt('@RATING_FEATURE_CHECK', daily(7)),
  RatingLastShowsFeatureCheck: prompt('@RATING_LAST_SHOWS_FEATURE_CHECK', daily(6)),
  SocioDemoModaleCheck: prompt('@SOCIO_DEMO_MODALE_CHECK', afterDays(12, 12)),
  PlatformsFeatureCheck: prompt('@PLATFORMS_FEATURE_CHECK', monthly),
  EnablePlatformsFeatureCheck: device('@ENABLE_PLATFORMS_FEATURE_CHECK', false),
  DisplayRatingModule: device('@TL_DISPLAY_RATING', true),
  RatingLaunchCount: device('@TL_RATING_LAUNCH_COUNT', 0),

  /** When the app was last left with the to-watch list loaded, in seconds. */
  EpisodesListLastDateCheck: device<number | null>('@EPISODES_LIST_LAST_DATE_CHECK', null),
  ElevatorCount: device('@TL_ELEVATOR_COUNT', 0),
  /** The position in each track, the latest first. */
  PlayerAudio: device<(ListeningPosition & {timestamp: number})[]>('VQ:PlayerAudio', []),
};
