import {getCurrentLang, setFirstWeekDay, setFirstWeekDayFromCountryCode} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStorage, type OnboardingData} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {updateUserInfos} from '#/app/store/reloads';
import {ApiSdk} from '#/sdk';
import type {SignedIn} from '#/sdk/account/types';
import {getUser} from '#/sdk/members/selectors';
import type {Member} from '#/sdk/members/types';
import {cleanCacheForNewVersion} from './newVersion';
import {PushService} from './push';
import {restartForAnother} from './restart';
import {subscribeInstalledPlatforms} from './streamingApps';

const {dispatch, getState} = AppStore;

/** Restores the session from the device, before the first render. */
export function recallSession() {
  void dispatch({type: 'FETCH_STORAGE_ACCOUNTS', payload: AppStorage.getAccounts()});
  const token = AppStorage.getToken();
  void dispatch({type: 'USER_AUTOLOGIN', payload: token});
  cleanCacheForNewVersion();
  if (token) {
    recallMember(token);
    openLaunchTab();
  }

  const isStarted = AppStorage.getOnboardingStarted();
  void dispatch({type: 'ONBOARDING_STARTED', payload: isStarted});
  // Somebody who signed in during the onboarding still has to finish it.
  const isCompleted = AppStorage.getOnboardingCompleted() && !(token && isStarted);
  void dispatch({type: 'ONBOARDING_COMPLETED', payload: isCompleted});
  void dispatch({type: 'FROM_ADD_ACCOUNT', payload: AppStorage.getFromAddAccount()});
}

/** Only the accounts tell whose the token is. Everything else may come from a backup of somebody else's. */
function recallMember(token: string) {
  const {id = null, storageKey} = getState().accounts[token] ?? {};
  ApiSdk.setUser({token, userId: id});
  void dispatch({type: 'FILTER_INIT', payload: AppStorage.getFilters(storageKey)});
  const member = AppStorage.getUserInfos(storageKey);
  if (member && member.id === id) void dispatch({type: 'MEMBER_RESTORED', payload: member});
  startWeek();
}

/**
 * Whoever is new on this phone begins with what they searched for as a visitor, and with nothing of anybody else. A phone
 * restored from a backup, or one that lost its secrets, still has the first member's things, but knows no account: whoever
 * signs in first gets their place.
 */
export function addAccount(type: 'SIGNED_IN' | 'ADD_ACCOUNT', who: SignedIn) {
  const isKnown = Object.values(getState().accounts).some(({id}) => id === who.user.id);
  void dispatch({type, payload: who});
  if (isKnown) return;
  const suffix = AppStorage.getStorageKey();
  const previous = AppStorage.getUserInfos(suffix);
  if (previous && previous.id !== who.user.id) {
    void AppStorage.emptyCache(suffix);
    AppStorage.removeFilters(suffix);
    AppStorage.removeUserInfos(suffix);
  }
  AppStorage.moveRecentSearches(suffix);
}

const launchTabs = {
  FILTER_TAB_HOME: 'HomePage',
  FILTER_TAB_AGENDA: 'AgendaPage',
  FILTER_TAB_EPISODES: 'EpisodesListPage',
  FILTER_TAB_FEED: 'FeedPage',
  FILTER_TAB_PROFILE: 'ProfilePage',
} as const;

/** Opens the tab that the member chose in the settings. */
function openLaunchTab() {
  const {filters, router} = getState();
  const tab = launchTabs[filters.profile.FILTER_TAB_ORDER] ?? router.currentTab;
  if (tab !== router.currentTab) void dispatch({type: 'UPDATE_CURRENT_TAB', payload: {tab}});
}

/** Sets the first day of the week: the member's choice, or that of their country. */
function startWeek() {
  const chosen = AppStorage.getUserPreferedFirstWeekDay();
  const country = getUser(getState())?.options?.country;
  if (chosen !== null) setFirstWeekDay(chosen, false);
  else if (country) setFirstWeekDayFromCountryCode(country, false);
}

/** Completes the sign-in for a token. Resolves with the member, or with nothing after a failure. */
export async function connectUser(token: string): Promise<Member | undefined> {
  recallMember(token);
  return loadMember(token);
}

async function loadMember(token: string) {
  const isKnown = token in getState().accounts;
  const fetched = await updateUserInfos();
  if (!fetched) return;
  const {member} = fetched.payload;
  if (!isKnown) {
    addAccount('ADD_ACCOUNT', {token, user: member});
    const settings = AppStorage.getFilters();
    if (settings) void dispatch({type: 'FILTER_INIT', payload: settings});
  }
  PushService.setUser(member);
  startWeek();
  return member;
}

/** Without the member's record, counters and badge are missing. */
function loadMemberLater(token: string, wait = 15_000) {
  setTimeout(async () => {
    if (getState().user.token !== token) return;
    if (!(await loadMember(token))) loadMemberLater(token, Math.min(2 * wait, 300_000));
  }, wait);
}

/** Loads the restored session from the service. */
export async function autoConnectUser() {
  const {token, onboardingStarted} = getState().user;
  if (!token) return;
  // Otherwise, leaving a later onboarding after a logout would sign the member in again.
  if (!onboardingStarted) AppStorage.removePreviousToken();

  const loaded = loadMember(token);
  void loaded.then(member => {
    if (!member) loadMemberLater(token);
  });
  // The message that started the app is followed at once, unless the member isn't known yet.
  if (!isOnboarded()) await loaded;
  if (isOnboarded()) {
    PushService.clearAllNotifications();
    void PushService.configure();
  } else if (!onboardingStarted) PushService.listen();
  await loaded;
  await updateMemberLocale(getCurrentLang());
  void dispatch({type: 'ONBOARDING_COMPLETED', payload: isOnboarded()});

  if (AppStorage.getInstalledPlatformsVerified()) return;
  if (await subscribeInstalledPlatforms()) AppStorage.setInstalledPlatformsVerified(true);
}

/** Members who follow a title need no onboarding, unless one is under way. */
export function isOnboarded(): boolean {
  const {shows = 0, movies = 0} = getUser(getState())?.stats ?? {};
  // One that begins after the next restart is not in the store yet.
  return !AppStorage.getOnboardingStarted() && (Number(shows) > 0 || Number(movies) > 0);
}

/** Mails and messages come in this language. */
export const updateMemberLocale = (locale: string) => handle('members').doUpdateLocale({locale});

/** Restarts the app with another account of the device, or signed out to add one. */
export function changeAccount(token?: string, link?: string) {
  if (token) {
    AppStorage.setToken(token);
    AppStorage.removeNewEpisodesCount();
  } else {
    const previous = AppStorage.getToken();
    if (previous) AppStorage.setPreviousToken(previous);
    AppStorage.removeToken();
  }
  restartForAnother(link);
}

/** Restarts the app signed out, in the onboarding. */
export function startOnboarding(data: OnboardingData) {
  AppStorage.setOnboardingStarted(true);
  AppStorage.setOnboardingCompleted(false);
  AppStorage.setOnboardingData(data, '');
  changeAccount();
}

/** Restarts the app outside the onboarding, with the account that was in use before, if there was one. */
export function leaveOnboarding() {
  AppStorage.setFromAddAccount(false);
  AppStorage.setOnboardingStarted(false);
  AppStorage.setOnboardingCompleted(false);
  AppStorage.setOnboardingData(null, '');
  const previous = AppStorage.getPreviousToken();
  if (previous) AppStorage.setToken(previous);
  restartForAnother();
}

/** Everything picked is with the service: the tabs take the place of the onboarding. */
export function finishOnboarding() {
  void setOnboardingStarted(false);
  AnalyticsService.trackEvent('onboarding', 'completed', {event: 'completed onboarding'});
  AppStorage.removeOnboardingData();
  AppStorage.removeOnboardingData('');
  void dispatch({type: 'ONBOARDING_COMPLETED', payload: true});
  AppStorage.setFromAddAccount(false);
  void dispatch({type: 'FROM_ADD_ACCOUNT', payload: false});
  void updateUserInfos();
}

/** Every start of the app leads back to the onboarding until it is completed. */
export const setOnboardingStarted = (isStarted: boolean) =>
  dispatch({type: 'ONBOARDING_STARTED', payload: isStarted});
