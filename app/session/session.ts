import {getCurrentLang, setFirstWeekDay, setFirstWeekDayFromCountryCode} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {moveRecentSearches} from '#/app/services/recentSearches';
import {AppStorage, emptyCache, getStorageKey, type OnboardingData} from '#/app/services/storage';
import {AppStore, type RootState} from '#/app/store';
import {handle} from '#/app/store/handle';
import {updateUserInfos} from '#/app/store/reloads';
import {ApiSdk} from '#/sdk';
import type {SignedIn} from '#/sdk/account/types';
import {getUser} from '#/sdk/members/selectors';
import type {Member} from '#/sdk/members/types';
import {noticeNewVersion} from './newVersion';
import {dropOnboarding} from './onboardingProgress';
import {PushService} from './push';
import {announceRestart, restartForAnother, sendMarks} from './restart';
import {subscribeInstalledPlatforms} from './streamingApps';
import {markWatchedSoFar} from './watchedSoFar';

const {dispatch, getState} = AppStore;

/** Restores the session from the device, before the first render. */
export function recallSession() {
  void dispatch({type: 'FETCH_STORAGE_ACCOUNTS', payload: AppStorage.accounts.get()});
  const token = recallToken();
  void dispatch({type: 'USER_AUTOLOGIN', payload: token});
  noticeNewVersion();
  if (token) {
    recallMember(token);
    openLaunchTab();
  }

  const isStarted = AppStorage.onboardingStarted.get();
  void dispatch({type: 'ONBOARDING_STARTED', payload: isStarted});
  // Somebody who signed in during the onboarding still has to finish it.
  const isCompleted = AppStorage.onboardingCompleted.get() && !(token && isStarted);
  void dispatch({type: 'ONBOARDING_COMPLETED', payload: isCompleted});
  void dispatch({type: 'FROM_ADD_ACCOUNT', payload: AppStorage.fromAddAccount.get()});
}

/** Whoever was adding an account is in the one before again, however the onboarding ended. */
function recallToken(): string | null {
  const token = AppStorage.token.get();
  if (token || AppStorage.onboardingStarted.get()) return token;
  const previous = AppStorage.previousToken.get();
  if (!previous || !getState().accounts[previous]) return null;
  AppStorage.token.set(previous);
  return previous;
}

/** Only the accounts tell whose the token is. Everything else may come from a backup of somebody else's. */
function recallMember(token: string) {
  const {id = null, storageKey} = getState().accounts[token] ?? {};
  ApiSdk.setUser({token, userId: id});
  void dispatch({type: 'FILTER_INIT', payload: AppStorage.filters.get(storageKey)});
  const member = AppStorage.userInfos.get(storageKey);
  if (member && member.id === id) void dispatch({type: 'MEMBER_RESTORED', payload: member});
  startWeek();
}

/**
 * Adds an account to this phone. Whoever is new on it begins with what they searched for as a visitor, and with
 * nothing of anybody else. A phone restored from a backup, or one that lost its secrets, still has the first member's
 * things, but knows no account: whoever signs in first gets their place.
 */
export function addAccount(type: 'SIGNED_IN' | 'ADD_ACCOUNT', who: SignedIn) {
  const isKnown = Object.values(getState().accounts).some(({id}) => id === who.user.id);
  void dispatch({type, payload: who});
  if (isKnown) return;
  const suffix = getStorageKey();
  const previous = AppStorage.userInfos.get(suffix);
  if (previous && previous.id !== who.user.id) {
    void emptyCache(suffix);
    AppStorage.filters.remove(suffix);
    AppStorage.userInfos.remove(suffix);
  }
  moveRecentSearches(suffix);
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
  const chosen = AppStorage.userPreferedFirstWeekDay.get();
  const country = getUser(getState())?.options?.country;
  if (chosen !== null) setFirstWeekDay(chosen, false);
  else if (country) setFirstWeekDayFromCountryCode(country, false);
}

/** Completes the sign-in for a token. Resolves with the member, or with nothing after a failure. */
export async function connectUser(token: string): Promise<Member | undefined> {
  recallMember(token);
  return loadMember(token);
}

/** What is answered late brings no messages to a phone that its member has left. */
const isSignedIn = (token: string) => getState().user.token === token;

async function loadMember(token: string) {
  const isKnown = token in getState().accounts;
  const fetched = await updateUserInfos();
  if (!fetched || !isSignedIn(token)) return;
  const {member} = fetched.payload;
  if (!isKnown) {
    addAccount('ADD_ACCOUNT', {token, user: member});
    const settings = AppStorage.filters.get();
    if (settings) void dispatch({type: 'FILTER_INIT', payload: settings});
  }
  PushService.setUser(member);
  startWeek();
  return member;
}

/** Without the member's record, counters and badge are missing. */
function loadMemberLater(token: string, wait = 15_000) {
  setTimeout(async () => {
    if (!isSignedIn(token)) return;
    if (!(await loadMember(token))) loadMemberLater(token, Math.min(2 * wait, 300_000));
  }, wait);
}

/** Loads the restored session from the service. */
export async function autoConnectUser() {
  const {token, onboardingStarted} = getState().user;
  if (!token) return;
  // Otherwise, leaving a later onboarding after a logout would sign the member in again.
  if (!onboardingStarted) AppStorage.previousToken.remove();

  const loaded = loadMember(token);
  void loaded.then(member => {
    if (!member) loadMemberLater(token);
  });
  // The message that started the app is followed at once, unless the member isn't known yet.
  if (!isOnboarded()) await loaded;
  if (!isSignedIn(token)) return;
  if (isOnboarded()) {
    PushService.clearAllNotifications();
    void PushService.configure();
  } else if (!onboardingStarted) PushService.listen();
  await loaded;
  if (!isSignedIn(token)) return;
  if (!onboardingStarted) void markWatchedSoFar();
  await handle('members').doReportLocale({locale: getCurrentLang()});
  void dispatch({type: 'ONBOARDING_COMPLETED', payload: isOnboarded()});

  if (AppStorage.installedPlatformsVerified.get()) return;
  if (await subscribeInstalledPlatforms()) AppStorage.installedPlatformsVerified.set(true);
}

/** Whether the member has a show or a movie, watched or not. */
export function followsTitles(state: RootState): boolean {
  const {shows, movies, movies_to_watch} = getUser(state)?.stats ?? {};
  return [shows, movies, movies_to_watch].some(count => Number(count) > 0);
}

/** Whether a member needs no onboarding, since they follow a title and none is under way. */
export const isOnboarded = (): boolean =>
  // One that begins after the next restart is not in the store yet.
  !AppStorage.onboardingStarted.get() && followsTitles(getState());

/** Sets the language of mails and messages. */
export const updateMemberLocale = (locale: string) => handle('members').doUpdateLocale({locale});

/** Restarts the app with another account of the device. */
export async function changeAccount(token: string, link?: string) {
  announceRestart();
  await sendMarks();
  AppStorage.token.set(token);
  restartForAnother(link);
}

/** Restarts the app signed out, in the onboarding. */
export async function startOnboarding(data: OnboardingData) {
  announceRestart();
  await sendMarks();
  // Only now, all at once: an app that ends before would lead whoever is signed in through an onboarding.
  const previous = AppStorage.token.get();
  if (previous) AppStorage.previousToken.set(previous);
  AppStorage.token.remove();
  AppStorage.onboardingStarted.set(true);
  AppStorage.onboardingCompleted.set(false);
  AppStorage.onboardingData.set(data, '');
  restartForAnother();
}

/** Restarts the app outside the onboarding, with the account that was in use before, if there was one. */
export function leaveOnboarding() {
  dropOnboarding();
  const previous = AppStorage.previousToken.get();
  if (previous) AppStorage.token.set(previous);
  restartForAnother();
}

/** Ends the onboarding, once everything picked is with the service: the tabs take its place. */
export function finishOnboarding() {
  void setOnboardingStarted(false);
  AnalyticsService.trackEvent('onboarding', 'completed', {event: 'completed onboarding'});
  AppStorage.onboardingData.remove();
  AppStorage.onboardingData.remove('');
  void dispatch({type: 'ONBOARDING_COMPLETED', payload: true});
  AppStorage.fromAddAccount.set(false);
  void dispatch({type: 'FROM_ADD_ACCOUNT', payload: false});
  void updateUserInfos();
}

/** Saves whether an onboarding is under way. Every start of the app leads back to it until it is completed. */
export const setOnboardingStarted = (isStarted: boolean) =>
  dispatch({type: 'ONBOARDING_STARTED', payload: isStarted});
