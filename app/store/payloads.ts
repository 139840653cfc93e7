import type {RestError} from '#/app/services/api';
import type {SdkPayloads} from '#/sdk';
import type {AccountsActions} from './slices/accounts';
import type {AgendaActions} from './slices/agenda';
import type {BadgeRequests} from './slices/badge';
import type {CachedListsActions} from './slices/cachedLists';
import type {EpisodesListActions} from './slices/episodesList';
import type {EpisodesToWatchActions} from './slices/episodesToWatch';
import type {FiltersActions, FiltersRequests} from './slices/filters';
import type {FriendsActions, FriendsRequests} from './slices/friends';
import type {IncentiveActions, IncentiveRequests} from './slices/incentive';
import type {MemberFavoritesActions} from './slices/memberFavorites';
import type {MemberHistoryActions} from './slices/memberHistory';
import type {MoviesActions, MoviesRequests} from './slices/movies';
import type {MoviesToWatchActions} from './slices/moviesToWatch';
import type {PlayerActions} from './slices/player';
import type {PollListActions} from './slices/pollList';
import type {RouterActions} from './slices/router';
import type {SearchActions} from './slices/search';
import type {TimelineRequests} from './slices/timeline';
import type {UserActions, UserRequests} from './slices/user';
import type {VisitedActions} from './slices/visited';
import type {WelcomeActions, WelcomeRequests} from './slices/welcome';

/**
 * Requests of the app, by action type, with the service's answers. Such an action is dispatched with the pending
 * request as payload. Slices get it as `…_PENDING`, then as `…_FULFILLED` with the answer or `…_REJECTED` with the
 * error.
 */
export interface AppRequests
  extends BadgeRequests,
    FiltersRequests,
    FriendsRequests,
    IncentiveRequests,
    MoviesRequests,
    TimelineRequests,
    UserRequests,
    WelcomeRequests {}

/** Plain actions of the app, by type, with their payloads. */
export interface AppActions
  extends AccountsActions,
    AgendaActions,
    CachedListsActions,
    EpisodesListActions,
    EpisodesToWatchActions,
    FiltersActions,
    FriendsActions,
    IncentiveActions,
    MemberFavoritesActions,
    MemberHistoryActions,
    MoviesActions,
    MoviesToWatchActions,
    PlayerActions,
    PollListActions,
    RouterActions,
    SearchActions,
    UserActions,
    VisitedActions,
    WelcomeActions {}

type Pending = {[T in keyof AppRequests & string as `${T}_PENDING`]: undefined};
type Fulfilled = {[T in keyof AppRequests & string as `${T}_FULFILLED`]: AppRequests[T]};
type Rejected = {[T in keyof AppRequests & string as `${T}_REJECTED`]: RestError | undefined};

/** Everything that can happen in the store. */
export interface Payloads extends SdkPayloads, AppActions, Pending, Fulfilled, Rejected {}
