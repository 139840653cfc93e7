import {sdkReducers} from '#/sdk';
import {layered} from '#/sdk/core/layers';
import type {Payloads} from './payloads';
import {accounts} from './slices/accounts';
import {agenda} from './slices/agenda';
import {cachedMovies, cachedShows} from './slices/cachedLists';
import {episodesToWatch} from './slices/episodesToWatch';
import {filters} from './slices/filters';
import {incentive} from './slices/incentive';
import {memberFavorites} from './slices/memberFavorites';
import {memberHistory} from './slices/memberHistory';
import {moviesToWatch} from './slices/moviesToWatch';
import {player} from './slices/player';
import {pollList} from './slices/pollList';
import {router} from './slices/router';
import {search} from './slices/search';
import {toWatchTab} from './slices/toWatchTab';
import {user} from './slices/user';
import {visited} from './slices/visited';
import {welcome} from './slices/welcome';
import type {RootState} from './state';

type Action = {type: string; payload?: unknown};

export const appReducers = {
  user,
  accounts,
  incentive,
  memberFavorites,
  memberHistory,
  welcome,
  toWatchTab,
  episodesToWatch,
  moviesToWatch,
  pollList,
  search,
  cachedShows,
  cachedMovies,
  filters,
  router,
  agenda,
  player,
  visited,
};

const combined = layered({...sdkReducers, ...appReducers}) as unknown as (
  state: RootState | undefined,
  action: Action,
) => RootState;

/** After these the state starts over. */
const RESETS = new Set<string>(['USER_LOGOUT', 'ACCOUNT_DELETED'] satisfies (keyof Payloads)[]);

/**
 * Whoever signs in finds nothing of who was here before, but for what belongs to the phone and what they have picked as
 * a visitor. Their own settings take the place of these at once.
 */
function handOver(state: RootState): RootState {
  const {accounts, user, visited, incentive, router, filters, welcome} = state;
  const kept = {accounts, user, visited, incentive, router, filters, ...(!user.token && {welcome})};
  return {...combined(undefined, {type: ''}), ...kept};
}

export const rootReducer = (state: RootState | undefined, action: Action): RootState => {
  if (RESETS.has(action.type)) return combined(undefined, {type: action.type});
  return combined(state && action.type === 'SIGNED_IN' ? handOver(state) : state, action);
};
