import {getCurrentLang, getLanguage} from '#/app/i18n';
import type {AppleCredential} from '#/app/platform/apple';
import type {Member} from '#/sdk/members/types';
import {md5} from '../md5';
import type {SocialExtra} from './errors';
import {rest} from './rest';

export interface SignedIn {
  token: string;
  user: Pick<Member, 'id' | 'login'>;
}

/** Where a sign-in with Facebook or Apple was started from. */
export interface SignInFrom {
  /** The account is added to those of the device, and the app restarts with it. */
  fromAddAccount: boolean;
  /** Without an account, the member continues with the registration. */
  onboardingStarted: boolean;
}

interface SocialSignUp {
  login: string;
  email?: string;
  country?: string;
  fromAddAccount?: boolean;
  avatarUrl?: string | null;
  fromLogin?: boolean;
}

/** From Apple's credential, or from what a refused sign-in had attached. */
function applePart(apple: AppleCredential | SocialExtra) {
  if (!('identityToken' in apple)) {
    const {apple_id, apple_token, apple_nonce, apple_mail, apple_name} = apple;
    return {apple_id, apple_token, apple_nonce, apple_mail, apple_name};
  }
  const {givenName, familyName} = apple.fullName ?? {};
  return {
    apple_id: apple.user,
    apple_token: apple.identityToken ?? undefined,
    apple_nonce: apple.nonce,
    apple_mail: apple.email ?? undefined,
    apple_name: givenName && familyName ? `${givenName} ${familyName}` : undefined,
  };
}

function socialSignUp({login, email, country, ...from}: SocialSignUp, sent: SocialExtra, kept = sent) {
  const member = {login, email, country, locale: getLanguage()};
  return enter('members/signup', {...member, ...sent}, {}, {...member, ...kept, ...from});
}

/** Without a token nobody is signed in, whatever else the answer contains. */
const enter: typeof rest.post<SignedIn> = async (...request) => {
  const answer = await rest.post<SignedIn>(...request);
  if (answer?.token) return answer;
  throw new Error('The service gave no token');
};

/** Signing in and up, lost passwords, deleting the account. */
export const account = {
  postMembersAuth: (login: string | undefined, password = '') =>
    enter('members/auth', {password: md5(password), login}),

  postMembersAuthWithFacebook: (fb_token: string, from: SignInFrom) =>
    enter('members/auth', {fb_token}, {}, {fb_token, ...from}),

  postMembersAuthWithApple(credential: AppleCredential, from: SignInFrom) {
    const apple = applePart(credential);
    return enter('members/auth', apple, {}, {...apple, ...from});
  },

  signup: ({password = '', ...member}: {login: string; password?: string; email: string; country?: string}) =>
    enter('members/signup', {}, {...member, password: md5(password), locale: getCurrentLang()}),

  signupWithFacebook: ({fbToken, ...member}: SocialSignUp & {fbToken: string}) =>
    socialSignUp(member, {fb_token: fbToken}, {fbToken}),

  signupWithApple: ({apple, ...member}: SocialSignUp & {apple: AppleCredential | SocialExtra}) =>
    socialSignUp(member, applePart(apple)),

  /** Succeeds when a mail is on its way. */
  async askForLostPassword(find: string) {
    const {email} = await rest.post<{email?: string}>('members/lost', {find});
    if (email !== 'sent') throw new Error('The service sent no mail');
  },

  postMembersDelete: () => rest.post<unknown>('members/delete'),
};
