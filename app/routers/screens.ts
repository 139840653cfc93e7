/*
 * Says which stacks hold each screen, how its card is drawn and how its code is loaded. `tabs`
 * sets the tabs, their order and their first pages, and the types of stacks follow from it. The
 * navigators turn the table into cards and the routers search it, both through `routesOf`, so a
 * change to `in` alters what is registered and where a name leads at once. A name in several tabs
 * opens in the open one if that has it, otherwise in the first by order. Code is imported only
 * when `load` is called.
 */
import type {ComponentType} from 'react';
import type {RouteName, ScreenProps} from '#/app/services/routes';

/** The tabs in order, each with its first page. */
export const tabs = {
  home: 'HomePage',
  agenda: 'AgendaPage',
  toWatch: 'EpisodesListPage',
  feed: 'FeedPage',
  profile: 'ProfilePage',
} as const satisfies Record<string, RouteName>;

/**
 * Derived from the keys, so a tab added to `tabs` is at once a valid stack in `in`.
 */
export type TabName = keyof typeof tabs;
/**
 * The order counts beyond the tab bar: the routers search the tabs in it when the open one lacks a
 * screen. Moving a tab can therefore change where a name leads.
 */
export const tabNames = Object.keys(tabs) as TabName[];

/** Each tab has a stack. `modal` is over the tabs, `onboarding` is for the first run. */
type Stack = TabName | 'modal' | 'onboarding';

/** The name of a screen: every route but the tabs as a whole. */
export type ScreenName = Exclude<RouteName, 'Connected'>;

/**
 * `R` ties an entry to its module: the one for `FeedPage` must load something that exports
 * `FeedPage` and takes that route's props, or it doesn't compile. The flags can only be true or
 * absent, so absent means no.
 */
interface Place<R extends RouteName> {
  in: readonly Stack[];
  /** Draws its own header. */
  isBare?: true;
  /** Draws little at first, and comes in with its card. Heavier screens follow on it. */
  isLight?: true;
  /** Shows the radio or podcast above the tab bar, if there is one. */
  hasPlayer?: true;
  /** Imports the file of the screen, which exports it under its route's name. */
  load: () => Promise<Record<R, ComponentType<ScreenProps<R>>>>;
}

/**
 * The same array as `tabNames`, so a new tab gets all the screens that use it without a change to
 * their entries.
 */
const everyTab = tabNames;
/** About a title, a person or a member. */
const titlePage = {in: everyTab, isBare: true, isLight: true} as const;

/**
 * Every screen, and the stacks that hold it. To add one, name its params in `#/app/services/routes` and its place here:
 *
 *     FeedPage: {in: ['feed'], load: () => import('#/app/modules/feed/FeedPage')},
 */
export const screens: {[R in ScreenName]: Place<R>} = {
  HomePage: {in: ['home'], hasPlayer: true, load: () => import('#/app/modules/home/HomePage')},
  AgendaPage: {in: ['agenda'], load: () => import('#/app/modules/agenda/AgendaPage')},
  EpisodesListPage: {in: ['toWatch'], load: () => import('#/app/modules/episodesToWatch/EpisodesListPage')},
  FeedPage: {in: ['feed'], load: () => import('#/app/modules/feed/FeedPage')},
  ProfilePage: {in: ['profile'], isBare: true, load: () => import('#/app/modules/profile/ProfilePage')},

  ShowPagePage: {...titlePage, load: () => import('#/app/modules/shows/ShowPagePage')},
  ShowModalPagePage: {...titlePage, in: ['modal'], load: () => import('#/app/modules/shows/ShowPagePage')},
  SeasonPagePage: {...titlePage, load: () => import('#/app/modules/shows/SeasonPagePage')},
  EpisodePagePage: {...titlePage, load: () => import('#/app/modules/shows/EpisodePagePage')},
  MoviePagePage: {...titlePage, load: () => import('#/app/modules/movies/MoviePagePage')},
  ShowWrapperPage: {...titlePage, load: () => import('#/app/modules/titles/ShowWrapperPage')},
  ActorPage: {...titlePage, load: () => import('#/app/modules/persons/ActorPage')},
  ActorWrapperPage: {...titlePage, load: () => import('#/app/modules/persons/ActorWrapperPage')},

  MemberPage: {...titlePage, load: () => import('#/app/modules/profile/MemberPage')},
  MemberWrapperPage: {...titlePage, load: () => import('#/app/modules/profile/MemberWrapperPage')},
  BadgeListPage: {in: everyTab, load: () => import('#/app/modules/badges/BadgeListPage')},
  FavoriteListPage: {in: everyTab, load: () => import('#/app/modules/discover/FavoriteListPage')},
  HistoryListPage: {
    in: ['home', 'toWatch', 'feed', 'profile'],
    // Agenda is left out. Opened from there, the page comes up in home, the first tab in order
    // that holds it, and the member changes tabs.
    load: () => import('#/app/modules/collections/HistoryListPage'),
  },
  SearchFriendListPage: {
    in: everyTab,
    isBare: true,
    // `isBare` turns off the navigator's header, and with it the usual back button, so any way
    // back on the screen has to come from the page.
    load: () => import('#/app/modules/search/SearchFriendListPage'),
  },

  CommentsListPage: {in: everyTab, load: () => import('#/app/modules/comments/CommentsListPage')},
  CommentItemPage: {in: everyTab, load: () => import('#/app/modules/comments/CommentItemPage')},
  FilterCommentsPage: {in: ['modal'], load: () => import('#/app/modules/comments/FilterCommentsPage')},
  AddReviewPage: {in: ['modal'], load: () => import('#/app/modules/ratings/AddReviewPage')},
  TimelineSinglePage: {in: everyTab, load: () => import('#/app/modules/feed/TimelineSinglePage')},
  NotificationsPage: {
    in: ['home'],
    // Opened from profile, this switches to home and lies on `HomePage`. Going back then leads to
    // `HomePage`, not to profile.
    load: () => import('#/app/modules/notifications/NotificationsPage'),
  },
  PollListPage: {in: ['home'], load: () => import('#/app/modules/polls/PollListPage')},
  PollSinglePage: {in: ['home'], load: () => import('#/app/modules/polls/PollSinglePage')},

  SearchListPage: {
    in: ['home', 'agenda', 'toWatch', 'feed'],
    isBare: true,
    load: () => import('#/app/modules/search/SearchListPage'),
  },
  FilterSearchPage: {in: ['modal'], load: () => import('#/app/modules/search/FilterSearchPage')},
  ShowDiscoverPage: {in: everyTab, load: () => import('#/app/modules/discover/ShowDiscoverPage')},
  MovieDiscoverPage: {in: everyTab, load: () => import('#/app/modules/discover/MovieDiscoverPage')},
  MoviesUpcomingPage: {in: everyTab, load: () => import('#/app/modules/discover/MoviesUpcomingPage')},
  MoviesPopularPage: {in: everyTab, load: () => import('#/app/modules/discover/MoviesPopularPage')},
  DiscoverPlatformsShowsPage: {
    in: ['home', 'agenda', 'toWatch', 'feed'],
    load: () => import('#/app/modules/discover/DiscoverPlatformsShowsPage'),
  },
  HomeDiscoverTrendingPage: {
    in: ['home', 'feed'],
    // From feed it stays in feed. From agenda, toWatch or profile it opens in home, which comes
    // before feed in the order of tabs.
    load: () => import('#/app/modules/home/HomeDiscoverTrendingPage'),
  },
  HomeDiscoverNewsPage: {
    in: ['home'],
    hasPlayer: true,
    load: () => import('#/app/modules/home/HomeDiscoverNewsPage'),
  },
  RecommendationModalePage: {
    in: ['modal'],
    // With `modal` as its one place, no tab claims the name, so the action passes up to the root
    // stack, which lays the page over the tabs.
    load: () => import('#/app/modules/recommendations/RecommendationModalePage'),
  },

  HomeWPPostPage: {
    in: everyTab,
    isBare: true,
    hasPlayer: true,
    // A post opens in whichever tab is open, while the two lists of posts below are held by home
    // alone.
    load: () => import('#/app/modules/home/HomeWPPostPage'),
  },
  HomeWPCategoryPostsPage: {
    in: ['home'],
    hasPlayer: true,
    load: () => import('#/app/modules/home/HomeWPCategoryPostsPage'),
  },
  HomeWPMorePopularPostsPage: {
    in: ['home'],
    hasPlayer: true,
    load: () => import('#/app/modules/home/HomeWPMorePopularPostsPage'),
  },

  FilterAgendaPage: {in: ['modal'], load: () => import('#/app/modules/agenda/FilterAgendaPage')},
  FilterEpisodePage: {in: ['modal'], load: () => import('#/app/modules/episodesToWatch/FilterEpisodePage')},
  FilterMoviePage: {in: ['modal'], load: () => import('#/app/modules/collections/FilterMoviePage')},
  FilterShowPage: {in: ['modal'], load: () => import('#/app/modules/collections/FilterShowPage')},
  EpisodeSubtitlesListPage: {
    in: ['modal'],
    // The tabs keep their state under a modal, so closing it shows the same tab and card as
    // before.
    load: () => import('#/app/modules/shows/EpisodeSubtitlesListPage'),
  },

  FilterProfilePage: {in: ['profile'], load: () => import('#/app/modules/settings/FilterProfilePage')},
  FilterAccountPage: {in: ['profile'], load: () => import('#/app/modules/settings/FilterAccountPage')},
  PasswordUpdatePage: {in: ['profile'], load: () => import('#/app/modules/settings/PasswordUpdatePage')},
  // Also from the banner, which leads back to where it was touched.
  EmailUpdatePage: {in: everyTab, load: () => import('#/app/modules/settings/EmailUpdatePage')},
  AddressUpdatePage: {
    in: ['profile', 'onboarding'],
    // The onboarding stack has no tabs to search. A page that the first run opens by name must
    // therefore list `onboarding` itself, even if profile holds it too.
    load: () => import('#/app/modules/onboarding/userData/AddressUpdatePage'),
  },
  FilterNotificationsPage: {
    in: ['profile'],
    // Opened from a modal, a page that only profile holds closes whatever lies over the tabs,
    // switches to profile and goes on top of the cards there.
    load: () => import('#/app/modules/settings/FilterNotificationsPage'),
  },
  FilterPreferencesPage: {
    in: ['profile'],
    load: () => import('#/app/modules/settings/FilterPreferencesPage'),
  },
  FilterAccessibilityTextSizePage: {
    in: ['profile'],
    load: () => import('#/app/modules/settings/FilterAccessibilityTextSizePage'),
  },
  FilterPrivacyPage: {in: ['profile'], load: () => import('#/app/modules/settings/FilterPrivacyPage')},
  BlockedUsersListPage: {in: ['profile'], load: () => import('#/app/modules/settings/BlockedUsersListPage')},
  FilterServicesPage: {in: everyTab, load: () => import('#/app/modules/settings/FilterServicesPage')},
  FilterNetflixPage: {
    in: ['home', 'profile'],
    load: () => import('#/app/modules/settings/FilterNetflixPage'),
  },
  FilterNetflixSyncPage: {
    in: ['home', 'profile'],
    // Has the same two stacks as `FilterNetflixPage`, so a step from one to the other stays in its
    // tab. With different stacks it could switch tabs.
    load: () => import('#/app/modules/settings/FilterNetflixSyncPage'),
  },
  FilterSocialNetworksPage: {
    in: ['home', 'profile'],
    load: () => import('#/app/modules/settings/FilterSocialNetworksPage'),
  },
  FilterSynchronizationPage: {
    in: ['profile', 'onboarding'],
    load: () => import('#/app/modules/settings/FilterSynchronizationPage'),
  },
  FilterTVTimePage: {in: ['profile'], load: () => import('#/app/modules/settings/FilterTVTimePage')},
  FilterCountryPage: {
    in: ['profile', 'onboarding'],
    load: () => import('#/app/modules/settings/FilterCountryPage'),
  },
  FilterCountryModalPage: {
    in: ['modal', 'onboarding'],
    // The same file as for `FilterCountryPage`, which must export both names. One name with both
    // places would not do: from a tab, the search would find it in profile first and never lay it
    // over the tabs.
    load: () => import('#/app/modules/settings/FilterCountryPage'),
  },
  FilterContentLanguagePage: {
    in: ['profile'],
    load: () => import('#/app/modules/settings/FilterContentLanguagePage'),
  },
  FilterUILanguagePage: {in: ['profile'], load: () => import('#/app/modules/settings/FilterUILanguagePage')},
  FilterWeekDayOrderPage: {
    in: ['profile'],
    load: () => import('#/app/modules/settings/FilterWeekDayOrderPage'),
  },
  FilterTabOrderPage: {in: ['profile'], load: () => import('#/app/modules/settings/FilterTabOrderPage')},
  FilterBadgePage: {in: ['profile'], load: () => import('#/app/modules/settings/FilterBadgePage')},
  AboutPage: {in: ['profile'], load: () => import('#/app/modules/settings/AboutPage')},
  LicensesPage: {in: ['profile'], load: () => import('#/app/modules/settings/LicensesPage')},
  ConditionsPage: {in: ['profile'], load: () => import('#/app/modules/settings/ConditionsPage')},

  WelcomePage: {in: ['modal', 'onboarding'], load: () => import('#/app/modules/auth/WelcomePage')},
  LoginPage: {in: ['modal', 'onboarding'], load: () => import('#/app/modules/auth/LoginPage')},
  LostPasswordPage: {in: ['modal', 'onboarding'], load: () => import('#/app/modules/auth/LostPasswordPage')},
  ConfirmPasswordPage: {
    in: ['modal', 'onboarding'],
    // In `modal` for a member who already sees the tabs, in `onboarding` for the first run. Even a
    // reset to such a page keeps the tabs below it, so going back from there still leads to a tab.
    load: () => import('#/app/modules/auth/ConfirmPasswordPage'),
  },
  RegisterPage: {in: ['modal', 'onboarding'], load: () => import('#/app/modules/auth/register/RegisterPage')},
  WelcomeShowsPage: {in: ['onboarding'], load: () => import('#/app/modules/auth/WelcomeShowsPage')},
  OnboardingShowsPage: {
    in: ['onboarding'],
    // Only the onboarding stack registers this name. While `RootStack` is shown, neither the tabs
    // nor the root find it.
    load: () => import('#/app/modules/onboarding/picks/OnboardingShowsPage'),
  },
  DiscoverShowSearchPage: {
    in: ['onboarding'],
    isBare: true,
    // Four routes load this module, each under its own export. Renaming a route means renaming the
    // export as well.
    load: () => import('#/app/modules/onboarding/picks/searches'),
  },
  OnboardingEpisodesPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/picks/OnboardingEpisodesPage'),
  },
  WelcomeMoviesSeenPage: {in: ['onboarding'], load: () => import('#/app/modules/onboarding/picks/landings')},
  OnboardingMoviesSeenPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/picks/OnboardingMoviesSeenPage'),
  },
  MoviesSeenSearchPage: {
    in: ['onboarding'],
    isBare: true,
    load: () => import('#/app/modules/onboarding/picks/searches'),
  },
  WelcomeMoviesNotSeenPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/picks/landings'),
  },
  OnboardingMoviesNotSeenPage: {
    in: ['onboarding'],
    // Shared with the upcoming and popular pages below, so whichever opens first brings in the
    // code of all three.
    load: () => import('#/app/modules/onboarding/picks/wantedMovies'),
  },
  MoviesNotSeenSearchPage: {
    in: ['onboarding'],
    isBare: true,
    load: () => import('#/app/modules/onboarding/picks/searches'),
  },
  MoviesNotSeenUpcomingPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/picks/wantedMovies'),
  },
  MoviesNotSeenPopularPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/picks/wantedMovies'),
  },
  MoviesUpcomingSearchPage: {
    in: ['onboarding'],
    isBare: true,
    load: () => import('#/app/modules/onboarding/picks/searches'),
  },
  WelcomeRegisterPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/auth/WelcomeRegisterPage'),
  },
  WelcomeFriendsPage: {in: ['onboarding'], load: () => import('#/app/modules/onboarding/friends')},
  WelcomePlatformsPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/platforms'),
  },
  WelcomeNotificationsPage: {
    in: ['onboarding'],
    // In a run of five cards the index is 4, so `PageOfRun` draws the cards at 3 and 4 at first.
    // The three below wait until going back brings the member within one card of them.
    load: () => import('#/app/modules/onboarding/WelcomeNotificationsPage'),
  },
  WelcomeCongratzPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/picks/landings'),
  },
  WelcomeLoadingPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/picks/WelcomeLoadingPage'),
  },
  OnboardingFriendsPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/friends'),
  },
  OnboardingPlatformsPage: {
    in: ['onboarding'],
    load: () => import('#/app/modules/onboarding/platforms'),
  },
  OnboardingUserDataPage: {
    in: ['profile', 'onboarding'],
    // Shares both stacks with `AddressUpdatePage`, so a step between the two stays in profile or
    // in the first run, wherever it began.
    load: () => import('#/app/modules/onboarding/userData/OnboardingUserDataPage'),
  },
  FriendsSearchPage: {
    in: ['onboarding'],
    isBare: true,
    // Being bare, it also goes without the back arrow or cross that `useOnboardingCards` puts into
    // the header.
    load: () => import('#/app/modules/onboarding/friends'),
  },
};

/** The screens of a stack, its first page before the others. */
export const routesOf = (stack: Stack): ScreenName[] =>
  (Object.keys(screens) as ScreenName[]).filter(name => screens[name].in.includes(stack));
