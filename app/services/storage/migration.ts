import {keyValue} from '#/app/platform/keyValue';
import {DeviceConfig} from '#/app/services/deviceConfig';
import type {KeptChange} from '#/sdk/core/outbox';
import {type Account, AppStorage} from './entries';
import {device} from './places';
import {secrets} from './secrets';

/**
 * Migrates what earlier versions stored, so that an update signs nobody out. Secrets were stored in the clear, and the
 * keys of further accounts ended with the token instead of the member's id. On a phone that can't keep secrets, they
 * are used for this run and stay where they are until the next start.
 */
export function migrateSecrets() {
  for (const key of ['@TL_TOKEN', '@TL_PREVIOUS_TOKEN', '@AAC']) {
    const text = keyValue.get(key);
    if (text !== null) secrets.set(key, text);
  }
  const accounts = device<Record<string, Account> | null>('@TL_ACCOUNTS', null).get();
  if (accounts) AppStorage.accounts.set(migrateAccounts(accounts));
}

/** Whoever had to sign in again was listed twice. Of each member, the account in use stays, or else the latest one. */
function migrateAccounts(former: Record<string, Account>): Record<string, Account> {
  const inUse = AppStorage.token.get() ?? AppStorage.previousToken.get();
  const latest = new Map(Object.entries(former).map(([token, {id}]) => [id, token]));
  const idInUse = former[inUse ?? '']?.id;
  if (inUse && idInUse !== undefined) latest.set(idInUse, inUse);

  const accounts: Record<string, Account> = {};
  for (const [token, account] of Object.entries(former)) {
    const storageKey = account.storageKey ? `_${account.id}` : '';
    const isLeft = latest.get(account.id) === token;
    if (isLeft) accounts[token] = {...account, storageKey};
    if (storageKey !== account.storageKey) moveValues(account.storageKey, isLeft ? storageKey : undefined);
  }
  return accounts;
}

/** Gives an account's keys another suffix, or deletes them. */
function moveValues(from: string, to: string | undefined) {
  for (const key of keyValue.keys().filter(each => each.endsWith(from))) {
    if (to !== undefined) keyValue.set(key.slice(0, -from.length) + to, keyValue.get(key) ?? '');
    keyValue.remove(key);
  }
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

/**
 * A phone restored from a backup holds what another has sent long since. Sent once more, it could undo what came later.
 */
export function dropChangesOfAnotherPhone() {
  const phone = DeviceConfig.getUdid();
  const made = AppStorage.changesMadeOn.get();
  if (!phone || phone === made) return;
  const unsent = keyValue.keys().filter(key => key.startsWith('@TL_CHANGES_TO_SEND_'));
  if (made) for (const key of unsent) keyValue.remove(key);
  AppStorage.changesMadeOn.set(phone);
}
