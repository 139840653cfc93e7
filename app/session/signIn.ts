import {getCurrentLang} from '#/app/i18n';
import type {AppleCredential} from '#/app/platform/apple';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStorage, areSecretsKept, writeNow} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {type Attempt, attempt} from '#/app/store/handle';
import type {SignedIn, SignInFrom} from '#/sdk/account/types';
import {addPicks, dropWatchedWishes} from './onboardingProgress';
import {PushService} from './push';
import {announceRestart, endOf, restartForAnother, sendMarks} from './restart';
import {addAccount, connectUser, isOnboarded, updateMemberLocale} from './session';

const {dispatch} = AppStore;

// These resolve with who signed in. A failure has been reported. `signal` tells that the member has left the page.

/** Signs in with a name and a password. Ends an unfinished onboarding, unless this is a step of it. */
export const passwordLogin = (
  login: string,
  password: string,
  {fromAddAccount, fromOnboarding}: {fromAddAccount: boolean; fromOnboarding: boolean},
  signal?: AbortSignal,
) => signIn('email', attempt('account').doSignIn({login, password}), fromAddAccount, signal, !fromOnboarding);

/** Signs in with the token that Facebook gave. */
export function facebookLogin(token: string, from: SignInFrom, signal?: AbortSignal) {
  const request = attempt('account').doSignInWithFacebook({fb_token: token, ...from});
  return signIn('facebook', request, from.fromAddAccount, signal);
}

export function appleLogin(credential: AppleCredential, from: SignInFrom, signal?: AbortSignal) {
  const request = attempt('account').doSignInWithApple({apple: credential, ...from});
  return signIn('apple', request, from.fromAddAccount, signal);
}

/**
 * After the login itself, a failed step doesn't stop the others, and none keeps the member waiting for long. What is
 * late goes on by itself, or is done by the next run.
 */
async function signIn(
  way: 'email' | 'facebook' | 'apple',
  request: ReturnType<ReturnType<typeof attempt<'account'>>['doSignIn']>,
  isAdded: boolean,
  signal?: AbortSignal,
  endsOnboarding = false,
): Promise<Attempt<SignedIn>> {
  const {answer, refusal} = await request;
  if (answer) await sendMarks();
  if (!answer || signal?.aborted) return {refusal};
  keepSignedIn(answer.payload);
  const {token, user} = answer.payload;
  if (way === 'email') AppStorage.login.set(user.login);
  if (endsOnboarding) {
    AppStorage.onboardingStarted.set(false);
    AppStorage.onboardingData.remove('');
  }
  AnalyticsService.trackEvent('login', way, {event: 'logged in', params: {type: way}});
  // A phone that can't keep the token would have forgotten the member.
  const restarts = isAdded && areSecretsKept();
  if (restarts) announceRestart();

  // What they wanted to add before. The onboarding sends it at its end.
  let hasPicks = !AppStorage.onboardingStarted.get();
  function addOnce() {
    if (hasPicks) addPicks();
    hasPicks = false;
  }
  async function settle() {
    await dispatch(() => connectUser(token));
    await dropWatchedWishes();
    addOnce();
    await dispatch(() => welcomeBack(restarts));
    await dispatch(() => updateMemberLocale(getCurrentLang()));
  }
  // Who leaves the page now is in already, and goes on at once.
  const left = new Promise(resolve => signal?.addEventListener('abort', resolve));
  await Promise.race([endOf(settle()), left]);
  addOnce();

  if (restarts) restartForAnother();
  return {answer: answer.payload};
}

export function keepSignedIn(who: SignedIn) {
  // What waits to be written belongs to whoever was here before.
  writeNow();
  AppStorage.token.set(who.token);
  addAccount('SIGNED_IN', who);
}

/** Members who already follow a title skip the onboarding. */
function welcomeBack(restarts: boolean) {
  const isBack = isOnboarded();
  if (isBack) {
    const answered = PushService.requestPermissions();
    // The message that led here would open now, and be gone after a restart. The next run configures by itself.
    if (!restarts) void answered.then(PushService.configure);
    void dispatch({type: 'ONBOARDING_STARTED', payload: false});
  }
  void dispatch({type: 'ONBOARDING_COMPLETED', payload: isBack});
}
