import {keyValue} from '#/app/platform/keyValue';
import type {KeptChange} from '#/sdk/core/outbox';
import {type Account, AppStorage} from './entries';
import {device} from './places';
import {secrets} from './secrets';

/**
 * Migrates what earlier versions stored, so that an update signs nobody out. Secrets were stored in the clear, and the
 * keys of further accounts ended with the token instead of the member's id. On a phone that can't keep secrets, they are
 * used for this run and stay where they are until the next start.
 */
export function migrateSecrets() {
  const accounts = device<Record<string, Account> | null>('@TL_ACCOUNTS', null);
  const former = accounts.get();
  if (former) {
    const entries = Object.entries(former).map(([token, account]) => [token, withoutTokenInNames(account)]);
    AppStorage.accounts.set(Object.fromEntries(entries));
  }

  for (const key of ['@TL_TOKEN', '@TL_PREVIOUS_TOKEN', '@AAC']) {
    const text = keyValue.get(key);
    if (text !== null) secrets.set(key, text);
  }
}

function withoutTokenInNames(account: Account): Account {
  const token = account.storageKey;
  if (!token) return account;
  const storageKey = `_${account.id}`;
  for (const key of keyValue.keys().filter(held => held.endsWith(token))) {
    keyValue.set(key.slice(0, -token.length) + storageKey, keyValue.get(key) ?? '');
    keyValue.remove(key);
  }
  return {...account, storageKey};
}

/**
 * Puts the first account's changes, whose key had no id, with their member: the one whose record has none either. If
 * nobody knows who that was, they must not be sent for anybody else.
 */
export function migrateChanges() {
  const former = device<readonly KeptChange[]>('@TL_CHANGES_TO_SEND', []);
  const changes = former.get();
  if (changes.length === 0) return;
  const accounts = Object.values(AppStorage.accounts.get() ?? {});
  const owner = AppStorage.userInfos.get('') ?? accounts.find(({storageKey}) => storageKey === '');
  if (owner) AppStorage.changesToSend.set(owner.id, [...changes, ...AppStorage.changesToSend.get(owner.id)]);
  former.remove();
}
