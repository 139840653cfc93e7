import {AnalyticsService} from '#/app/services/analytics';
import {AppStorage, clearStorage, emptyCache, type PushKind, writeNow} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {AccountsState} from '#/app/store/slices/accounts';
import {pushSettings} from '#/app/store/slices/filters';
import {ApiSdk} from '#/sdk';
import {openOutbox} from '#/sdk/core/outbox';
import {dropOnboarding} from './onboardingProgress';
import {endPush, PushService} from './push';
import {endOf, restartApp, restartForAnother, sendMarks} from './restart';

/** The service sends nothing more to this device for these accounts. Each can only end its own messages. */
function endPushes(accounts: AccountsState) {
  // Also if the service can't be told, or the next account not be loaded.
  forgetMember();
  // What one account couldn't tell in time, no other may.
  openOutbox();
  const kinds = Object.keys(pushSettings) as PushKind[];
  const ends = Object.entries(accounts).flatMap(([token, {id, storageKey}]) => {
    const profile = AppStorage.filters.get(storageKey)?.profile;
    ApiSdk.setUser({token, userId: id});
    return profile ? kinds.map(kind => endPush(kind, profile[`${pushSettings[kind]}_ID`])) : [];
  });
  return endOf(Promise.allSettled(ends));
}

/** Signs the current account out, or every account of the device. The app restarts. */
export async function logout(all = true) {
  const {accounts, user} = AppStore.getState();
  void AppStore.dispatch({type: 'USER_LOGOUT'});
  await sendMarks();
  await (all ? removeAll(accounts) : removeOne(accounts, user.token));
}

/** Deletes the member's account. If the service refuses, nothing changes, and this resolves with false. */
export async function deleteAccount(): Promise<boolean> {
  const {accounts, user} = AppStore.getState();
  const deleted = await handle('account').doDeleteAccount();
  if (!deleted) return false;
  AppStorage.currentAAC.remove();
  const {id} = accounts[user.token || ''] ?? {};
  openOutbox();
  if (id !== undefined) {
    const {changesToSend, watchedSoFar, afterSignUp, drafts} = AppStorage;
    for (const entry of [changesToSend, watchedSoFar, afterSignUp, drafts]) entry.remove(id);
  }
  void (Object.keys(accounts).length > 1 ? removeOne(accounts, user.token) : removeAll(accounts));
  return true;
}

/**
 * Signs out whose token the service refuses. Their account may have ended, so nobody else finds it on the phone. It may
 * also be the service's mistake, so their settings and lists wait for them to sign in again.
 */
export function leaveRefused() {
  const {accounts, user} = AppStore.getState();
  const {[user.token || '']: _, ...others} = accounts;
  forgetMember();
  goOnWith(others);
}

/** Messages and statistics are nobody's, until somebody signs in. */
function forgetMember() {
  AnalyticsService.removeIdentifier();
  PushService.removeUser();
}

async function removeAll(accounts: AccountsState) {
  await endPushes(accounts);
  // What waits to be written would outlast it.
  writeNow();
  clearStorage();
  restartApp(null);
}

async function removeOne(accounts: AccountsState, current: string | false | null) {
  const token = current || '';
  const {[token]: removed, ...others} = accounts;
  await endPushes(removed ? {[token]: removed} : {});
  if (removed) {
    const {storageKey, login} = removed;
    await emptyCache(storageKey).catch(() => undefined);
    const {filters, userInfos, onboardingData} = AppStorage;
    for (const entry of [filters, userInfos, onboardingData]) entry.remove(storageKey);
    if (AppStorage.login.get() === login) AppStorage.login.remove();
  }
  goOnWith(others);
}

/** The next account of the device takes the place of one that has gone, if there is one. */
function goOnWith(accounts: AccountsState) {
  // An onboarding under way was of the one before.
  dropOnboarding();
  AppStorage.accounts.set(accounts);
  const [next] = Object.keys(accounts);
  if (next) AppStorage.token.set(next);
  else AppStorage.token.remove();
  restartForAnother();
}
