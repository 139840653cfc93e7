import type {Account} from '#/app/services/storage';
import type {SignedIn} from '#/sdk/account/types';
import {slice} from '../slice';

/** The accounts on this device, by member token. */
export type AccountsState = Record<string, Account>;

export interface AccountsActions {
  /** Those kept on the device. */
  FETCH_STORAGE_ACCOUNTS: AccountsState | null;
  ADD_ACCOUNT: SignedIn;
}

/**
 * The keys of the first account have no suffix, those of later ones end with the member's id. Once the first has gone,
 * the next that is added takes its place. A new token of a known member replaces the old one, and the suffix stays.
 */
function addAccount(state: AccountsState, {token, user}: SignedIn): AccountsState {
  const {id, login} = user;
  const entries = Object.entries(state);
  const place = entries.findIndex(([, account]) => account.id === id);
  const [oldToken, known] = entries[place] ?? [];
  if (oldToken === token && known?.login === login) return state;

  const isFirstThere = entries.some(([, {storageKey}]) => storageKey === '');
  const storageKey = known?.storageKey ?? (isFirstThere ? `_${id}` : '');
  entries.splice(known ? place : entries.length, 1, [token, {login, id, storageKey}]);
  return Object.fromEntries(entries);
}

export const accounts = slice<AccountsState>(
  {},
  {
    FETCH_STORAGE_ACCOUNTS: (_, stored) => stored ?? {},
    SIGNED_IN: addAccount,
    ADD_ACCOUNT: addAccount,
  },
);
