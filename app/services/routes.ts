import type {RouteProp} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import type {Post} from '#/sdk/blog/types';
import type {Member, Notification} from '#/sdk/members/types';
import type {Character, Friend, Season, Show, Video} from '#/sdk/shows/types';
import type {Subtitle} from '#/sdk/subtitles/types';

/** `title` is the heading until the record is loaded. */
interface TitleParams {
  title?: string;
  modal?: boolean;
  /** The page that it was opened from: a link to that one goes back. */
  from?: {kind: 'show' | 'episode'; id: number};
}
interface ShowParams extends TitleParams {
  showId: number;
  forceTrailerSlug?: string;
  forceTrailerHost?: string;
}
/** What a section of a title's page shows in part. The lists without data are in the store. */
type SeeAllOfTitle =
  | {mediaType: 'comments' | 'filter' | 'characters' | 'photos' | 'similars'}
  | {mediaType: 'replies'; mediaData: {id: number; hideSpoiler?: boolean}}
  | {mediaType: 'friends'; mediaData: {friends: readonly Friend[]; wantToWatchAction?: boolean}}
  | {mediaType: 'videos'; mediaData: {videos: readonly Video[]}};
/** What a member's page shows in part. */
type SeeAllOfMember =
  | {mediaType: 'friends' | 'comments' | 'feed' | 'stats' | 'badges'}
  | {mediaType: 'all' | 'favorite' | 'history'; type: 'shows' | 'movies'}
  | {mediaType: 'replies'; commentId: number};
/** Also takes a character: then `actor` is the person's name, and `name` the character's. */
interface OfPerson extends Partial<Pick<Character, 'actor' | 'name' | 'picture'>> {
  person_id: number;
}
interface OfMember {
  userId?: number;
  isMainUser?: boolean;
}

/** The screens and their params. Params are plain data, so that a screen can be restored and linked to. */
export type Routes = {
  Connected: undefined;

  // The five tabs
  HomePage: undefined;
  AgendaPage: undefined;
  EpisodesListPage: undefined;
  FeedPage: undefined;
  ProfilePage: undefined;

  // Titles and people
  ShowPagePage: ShowParams;
  ShowModalPagePage: ShowParams;
  SeasonPagePage: ShowParams & {currentSeason?: number; seasonInfo?: Season};
  EpisodePagePage: Pick<TitleParams, 'title' | 'from'> & {id: number; autoplay?: boolean};
  MoviePagePage: {movieId: number; title?: string};
  ShowWrapperPage: SeeAllOfTitle & {
    /** Of the title, whose kind is the `wrapperType`. */
    id: number;
    wrapperType: 'show' | 'movie' | 'episode';
    title: string;
    noBG?: boolean;
  };
  ActorPage: {actor: OfPerson; title?: string; isShowrunner?: boolean};
  /** What they make, or play in. */
  ActorWrapperPage: {actor: OfPerson; title: string; mediaType: 'showrunner' | 'shows' | 'movies'};

  // Members
  MemberPage: {userId: number; title?: string; isBlocked?: boolean};
  MemberWrapperPage: SeeAllOfMember & {userId: number};
  BadgeListPage: {userId: number};
  FavoriteListPage: OfMember & {type?: 'show' | 'movie'};
  HistoryListPage: OfMember;
  SearchFriendListPage: OfMember;

  // Talk
  CommentsListPage: {id: number};
  /** The payload is that of the notification that led here. */
  CommentItemPage: {
    id: number;
    title?: string;
    displayVisitButton?: boolean;
    payload?: Notification['payload'] | null;
  };
  FilterCommentsPage: {modal?: boolean};
  AddReviewPage: {type: 'episode' | 'show' | 'movie'; id: number; title?: string};
  TimelineSinglePage: {eventId: number};
  NotificationsPage: undefined;
  PollListPage: undefined;
  PollSinglePage: {pollId: number};

  // Search and discovery
  SearchListPage: {modal?: boolean; autofocus?: boolean} | undefined;
  /** Platforms to choose, by name in lower case. */
  FilterSearchPage: {platforms?: string[]} | undefined;
  ShowDiscoverPage: undefined;
  MovieDiscoverPage: undefined;
  MoviesUpcomingPage: undefined;
  MoviesPopularPage: undefined;
  /** The posters carry the sign of the platform. */
  DiscoverPlatformsShowsPage: {title?: string; shows?: Show[]; platformId?: number};
  HomeDiscoverTrendingPage: undefined;
  HomeDiscoverNewsPage: {lang?: string} | undefined;
  RecommendationModalePage: undefined;

  // Articles
  HomeWPPostPage: {
    refId: number;
    title?: string;
    /** As far as a card knows it. Stands until the text has come. */
    post?: Post;
    source?: string;
    /** Back returns there, and not to the first page of the tab. */
    fromMediaPage?: boolean;
    /** Of the article's podcast. */
    autoplay?: boolean;
    /** The podcast replaces what is playing. */
    broadcastDrawer?: boolean;
  };
  /** The posts of a category, by its id, or of a tag, by its slug. */
  HomeWPCategoryPostsPage: {
    categoryId?: number;
    slug?: string;
    title?: string;
    /** Of the blog: "fr". */
    lang?: string;
  };
  HomeWPMorePopularPostsPage: {title?: string} | undefined;

  // Lists' own filters
  FilterAgendaPage: undefined;
  FilterEpisodePage: undefined;
  FilterMoviePage: (ListFilterParams & {displayOrder?: boolean}) | undefined;
  FilterShowPage: ListFilterParams | undefined;
  /** Without subtitles it asks for those of the show, or of its season. */
  EpisodeSubtitlesListPage: {title?: string; subtitles?: Subtitle[]; of?: {showId: number; season?: number}};

  // Settings
  FilterProfilePage: {autoScrollToBottom?: boolean} | undefined;
  FilterAccountPage: undefined;
  PasswordUpdatePage: undefined;
  EmailUpdatePage: {validAlert?: boolean} | undefined;
  AddressUpdatePage: undefined;
  FilterNotificationsPage: undefined;
  FilterPreferencesPage: undefined;
  FilterAccessibilityTextSizePage: undefined;
  FilterPrivacyPage: undefined;
  BlockedUsersListPage: undefined;
  FilterServicesPage: OfMember | undefined;
  FilterNetflixPage: undefined;
  FilterNetflixSyncPage: {cookie: string; profiles: {name: string; guid: string}[]};
  FilterSocialNetworksPage: undefined;
  FilterSynchronizationPage: {fromOnboarding?: boolean} | undefined;
  FilterTVTimePage: undefined;
  FilterCountryPage: CountryParams | undefined;
  FilterCountryModalPage: CountryParams | undefined;
  FilterContentLanguagePage: {isCommentLanguage?: boolean} | undefined;
  FilterUILanguagePage: undefined;
  FilterWeekDayOrderPage: undefined;
  FilterTabOrderPage: undefined;
  FilterBadgePage: undefined;
  AboutPage: undefined;
  LicensesPage: undefined;
  ConditionsPage: undefined;

  // Signing in, and the first run
  WelcomePage: {modal?: boolean} | undefined;
  LoginPage: {modal?: boolean; fromAddAccount?: boolean; fromOnboarding?: boolean} | undefined;
  LostPasswordPage: {modal?: boolean} | undefined;
  ConfirmPasswordPage: {modal?: boolean} | undefined;
  /** With an account elsewhere, whose data is in the store. */
  RegisterPage: {modal?: boolean; way?: 'facebook' | 'apple'; tvTimeUserId?: number | string} | undefined;
  WelcomeShowsPage: undefined;
  OnboardingShowsPage: undefined;
  DiscoverShowSearchPage: undefined;
  OnboardingEpisodesPage: undefined;
  WelcomeMoviesSeenPage: undefined;
  OnboardingMoviesSeenPage: undefined;
  MoviesSeenSearchPage: undefined;
  WelcomeMoviesNotSeenPage: undefined;
  OnboardingMoviesNotSeenPage: undefined;
  MoviesNotSeenSearchPage: undefined;
  MoviesNotSeenUpcomingPage: undefined;
  MoviesNotSeenPopularPage: undefined;
  MoviesUpcomingSearchPage: undefined;
  WelcomeRegisterPage: undefined;
  WelcomeFriendsPage: undefined;
  WelcomePlatformsPage: undefined;
  WelcomeNotificationsPage: undefined;
  WelcomeCongratzPage: undefined;
  WelcomeLoadingPage: undefined;
  OnboardingFriendsPage: undefined;
  OnboardingPlatformsPage: undefined;
  OnboardingUserDataPage: {fromSettings?: boolean} | undefined;
  FriendsSearchPage: undefined;
};

/** For the lists of titles on a profile. */
interface ListFilterParams {
  title?: string;
  /** Whose banner lies behind the page. */
  user?: Pick<Member, 'avatar' | 'profile_banner'>;
  /** The member's own lists, which they can sort. Others' lists have settings of their own. */
  sortOrder?: boolean;
}
interface CountryParams {
  title?: string;
  modal?: boolean;
  updating?: boolean;
  isSearchFilter?: boolean;
}

export type RouteName = keyof Routes;

/** A screen with its params. */
export type Destination = {[R in RouteName]: readonly [route: R, params: Routes[R]]}[RouteName];

/** The props of a screen. */
export interface ScreenProps<R extends RouteName> {
  route: RouteProp<Pick<Routes, R>, R>;
  navigation: StackNavigationProp<Routes, R>;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
