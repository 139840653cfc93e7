import {getCurrentLang, getLanguage, getString, Words} from '#/app/i18n';
import {picturePart} from '#/app/platform/picturePart';
import {AnalyticsService} from '#/app/services/analytics';
import {confirm} from '#/app/services/confirm';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {type Attempt, attempt, handle} from '#/app/store/handle';
import {ApiSdk} from '#/sdk';
import type {SignedIn, SocialExtra} from '#/sdk/account/types';
import {filterEnabledPush} from './push';
import {endOf} from './restart';
import {connectUser, followsTitles, updateMemberLocale} from './session';
import {keepSignedIn} from './signIn';

const {dispatch, getState} = AppStore;

interface NewMember {
  login: string;
  email?: string;
  /** The code, in lower case. */
  country: string;
  wantsNewsletters: boolean;
  tvTimeUserId?: number | string;
}

/** What stands for the member: a password, or an account elsewhere. */
export type Proof = {password: string} | {facebook: SocialExtra} | {apple: SocialExtra};

/** How long the service is given to open the account. */
const OPENING = 3000;

/**
 * Creates an account and signs its member in. Resolves with who that is. Without an answer nothing has changed. A later
 * step that fails doesn't stop the others, and none keeps the member waiting for long.
 */
export async function signUp(member: NewMember, proof: Proof): Promise<Attempt<SignedIn>> {
  const {answer, refusal} = await ask(member, proof);
  if (!answer) return {refusal};
  keepSignedIn(answer.payload);
  const {token, user} = answer.payload;
  const {wantsNewsletters, tvTimeUserId} = member;
  const avatarUrl = getState().user.avatarUrl ?? undefined;
  AppStorage.afterSignUp.set(user.id, {wantsNewsletters, avatarUrl, tvTimeUserId});
  const [way] = Object.keys(proof);
  const type = way === 'password' ? 'email' : (way as 'facebook' | 'apple');
  void dispatch({type: 'ONBOARDING_COMPLETED', payload: false});
  AnalyticsService.trackEvent('register', type, {event: 'signed up', params: {type}});
  if (type === 'email') {
    AppStorage.login.set(user.login);
    await new Promise(resolve => setTimeout(resolve, OPENING));
  }

  async function settle() {
    await dispatch(() => connectUser(token));
    await dispatch(() => updateMemberLocale(getCurrentLang()));
    await Promise.all([filterEnabledPush('notifications'), filterEnabledPush('unread')]);
  }
  await endOf(settle());
  // Whoever has had this account for long still gets the letters that they left out of the form.
  if (!wantsNewsletters && followsTitles(getState())) {
    AppStorage.afterSignUp.set(user.id, {avatarUrl, tvTimeUserId});
  }
  const completed = completeSignUp(wantsToRetry);
  // A history from elsewhere is what the first run goes on with.
  if (tvTimeUserId !== undefined) await completed;
  return {answer: answer.payload};
}

async function ask({login, email, country}: NewMember, proof: Proof) {
  const account = attempt('account');
  if ('password' in proof) {
    return account.doSignUp({login, email, country, locale: getCurrentLang(), password: proof.password});
  }
  const member = {login, email, country, locale: getLanguage()};
  if ('facebook' in proof) {
    return account.doSignUpWithFacebook({...member, fbToken: proof.facebook.fbToken ?? ''});
  }
  return account.doSignUpWithApple({...member, apple: proof.apple});
}

/**
 * Sends what a new member chose besides the account. It lies on the phone until the service has it, since the app may
 * end at any time: later starts try again, and ask nothing.
 */
export async function completeSignUp(retries?: () => Promise<boolean>) {
  const {userId} = ApiSdk.user;
  const chosen = userId !== null && AppStorage.afterSignUp.get(userId);
  if (!chosen) return;
  const {wantsNewsletters, avatarUrl, tvTimeUserId} = chosen;
  const left = {...chosen};
  const drop = (part: keyof typeof left) =>
    AppStorage.afterSignUp.set(userId, Object.assign(left, {[part]: undefined}));
  if (wantsNewsletters !== undefined) {
    for (const name of ['mail_hebdo', 'mail_mois']) {
      void handle('members').doUpdateOption({name, value: wantsNewsletters ? 1 : 0});
    }
    drop('wantsNewsletters');
  }
  if (avatarUrl && (await uploadAvatar(avatarUrl))) drop('avatarUrl');
  if (tvTimeUserId !== undefined && (await linkTVTime(tvTimeUserId, retries))) drop('tvTimeUserId');
}

/** Resolves with whether there is nothing left to do, which a refusal says as well. */
async function uploadAvatar(url: string): Promise<boolean> {
  const picture = await dispatch(() => picturePart(url, 'avatar.jpg'));
  const {answer, refusal} = picture ? await attempt('members').doUploadAvatar({picture}) : {};
  if (answer) void dispatch({type: 'ADD_AVATAR', payload: null});
  return Boolean(answer ?? refusal);
}

/** Until it is linked, or the member would rather do it later, in the settings. */
async function linkTVTime(user_id: number | string, retries?: () => Promise<boolean>): Promise<boolean> {
  const {answer, refusal} = await attempt('sync').doLinkTVTime({user_id});
  if (answer || !retries) return Boolean(answer ?? refusal);
  return !(await retries()) || linkTVTime(user_id, retries);
}

const wantsToRetry = () =>
  confirm({
    title: getString('Onboarding.welcome.tvtime.button'),
    message: getString('Modal.error.oups.message'),
    no: getString(Words.later),
    yes: getString('Modal.error.retry.button'),
  });
