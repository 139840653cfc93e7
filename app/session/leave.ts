import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {AnalyticsService} from '#/app/services/analytics';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {AppStorage, type PushKind} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {pushSettings} from '#/app/store/slices/filters';
import {sendKept} from '#/sdk/core/outbox';
import {endPush, PushService} from './push';
import {restartApp, restartForAnother} from './restart';

/** The service sends nothing more to this device for an account. */
async function endPushes(suffix: string) {
  const profile = AppStorage.getFilters(suffix)?.profile;
  if (!profile) return;
  const kinds = Object.keys(pushSettings) as PushKind[];
  await Promise.allSettled(kinds.map(kind => endPush(kind, profile[`${pushSettings[kind]}_ID`])));
}

const suffixesOf = (accounts: ReturnType<typeof getAccounts>) =>
  Object.values(accounts).map(({storageKey}) => storageKey);
const getAccounts = () => AppStore.getState().accounts;

/** Signs the current account out, or every account of the device. The app restarts. */
export async function logout(all = true) {
  const accounts = getAccounts();
  const {token} = AppStore.getState().user;
  // What was marked offline is told while there is somebody to tell it.
  await sendKept();
  if (all) forget();
  void AppStore.dispatch({type: 'USER_LOGOUT'});
  await (all ? removeAll(accounts) : removeOne(accounts, token));
}

/** Deletes the member's account. If the service refuses, nothing changes. */
export async function deleteAccount() {
  const accounts = getAccounts();
  const {token} = AppStore.getState().user;
  const deleted = await handle('account').doDeleteAccount();
  if (!deleted) {
    const isOffline = ConnectivityMonitor.isOffline();
    return showAlert({title: getString(isOffline ? 'Modal.connection.text' : 'Modal.error.title')});
  }
  const isOnly = Object.keys(accounts).length <= 1;
  if (isOnly) forget();
  await (isOnly ? removeAll(accounts) : removeOne(accounts, token));
}

function forget() {
  AnalyticsService.removeIdentifier();
  PushService.removeUser();
}

async function removeAll(accounts: ReturnType<typeof getAccounts>) {
  await Promise.allSettled(suffixesOf(accounts).map(endPushes));
  AppStorage.clear();
  restartApp(null);
}

/** The next account of the device takes its place. */
async function removeOne(accounts: ReturnType<typeof getAccounts>, token: string | false | null) {
  const {[token || '']: removed, ...others} = accounts;
  const suffix = removed?.storageKey ?? '';
  await endPushes(suffix);
  await AppStorage.emptyCache(suffix).catch(() => undefined);
  AppStorage.removeFilters(suffix);
  AppStorage.removeUserInfos(suffix);
  AppStorage.removeOnboardingData(suffix);
  AppStorage.removeChangesToSend(suffix);
  AppStorage.setAccounts(others);
  const [next] = Object.keys(others);
  if (next) AppStorage.setToken(next);
  else AppStorage.removeToken();
  restartForAnother();
}
