import type {SdkPayloads} from '#/sdk';
import type {AccountsActions} from './slices/accounts';
import type {AgendaActions} from './slices/agenda';
import type {CachedListsActions} from './slices/cachedLists';
import type {EpisodesToWatchActions} from './slices/episodesToWatch';
import type {FiltersActions} from './slices/filters';
import type {MemberFavoritesActions} from './slices/memberFavorites';
import type {MemberHistoryActions} from './slices/memberHistory';
import type {PlayerActions} from './slices/player';
import type {PollListActions} from './slices/pollList';
import type {RouterActions} from './slices/router';
import type {SearchActions} from './slices/search';
import type {ToWatchTabActions} from './slices/toWatchTab';
import type {UserActions} from './slices/user';
import type {VisitedActions} from './slices/visited';
import type {WelcomeActions} from './slices/welcome';

/** Everything that can happen in the store, with what it tells. */
export interface Payloads
  extends SdkPayloads,
    AccountsActions,
    AgendaActions,
    CachedListsActions,
    ToWatchTabActions,
    EpisodesToWatchActions,
    FiltersActions,
    MemberFavoritesActions,
    MemberHistoryActions,
    PlayerActions,
    PollListActions,
    RouterActions,
    SearchActions,
    UserActions,
    VisitedActions,
    WelcomeActions {}
