import type {SdkState} from '#/sdk';
import type {Payloads} from './payloads';
import type {AccountsState} from './slices/accounts';
import type {AgendaState} from './slices/agenda';
import type {BadgeState} from './slices/badge';
import type {CachedListsState} from './slices/cachedLists';
import type {EpisodesListState} from './slices/episodesList';
import type {EpisodesToWatchState} from './slices/episodesToWatch';
import type {FiltersState} from './slices/filters';
import type {FriendsState} from './slices/friends';
import type {IncentiveState} from './slices/incentive';
import type {MemberFavoritesState} from './slices/memberFavorites';
import type {MemberHistoryState} from './slices/memberHistory';
import type {MoviesState} from './slices/movies';
import type {MoviesToWatchState} from './slices/moviesToWatch';
import type {PlayerState} from './slices/player';
import type {PollListState} from './slices/pollList';
import type {RouterState} from './slices/router';
import type {SearchState} from './slices/search';
import type {TimelineState} from './slices/timeline';
import type {UserState} from './slices/user';
import type {VisitedState} from './slices/visited';
import type {WelcomeState} from './slices/welcome';

/** The app's own slices. */
export interface AppState {
  user: UserState;
  accounts: AccountsState;
  friends: FriendsState;
  badge: BadgeState;
  incentive: IncentiveState;
  memberFavorites: MemberFavoritesState;
  memberHistory: MemberHistoryState;
  welcome: WelcomeState;
  episodesList: EpisodesListState;
  episodesToWatch: EpisodesToWatchState;
  moviesToWatch: MoviesToWatchState;
  pollList: PollListState;
  movies: MoviesState;
  search: SearchState;
  timeline: TimelineState;
  cachedShows: CachedListsState;
  cachedMovies: CachedListsState;
  filters: FiltersState;
  router: RouterState;
  agenda: AgendaState;
  player: PlayerState;
  visited: VisitedState;
  /** The most recent action, for whoever looks into the store. What has to follow one uses `onAction`. */
  lastAction: keyof Payloads;
  lastPayload: unknown;
}

export interface RootState extends SdkState, AppState {}
