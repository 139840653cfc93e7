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

/** Where a sign-in was started from. */
interface From {
  fromAddAccount: boolean;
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

/** Takes the credential itself, or what a refused sign-in handed on. */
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
  return rest.post<SignedIn>('members/signup', {...member, ...sent}, {}, {...member, ...kept, ...from});
}

/** Signing in and up, a lost password, leaving for good. */
export const account = {
  postMembersAuth: (login: string | undefined, password = '') =>
    rest.post<SignedIn>('members/auth', {password: md5(password), login}),

  postMembersAuthWithFacebook: (fb_token: string, from: From) =>
    rest.post<SignedIn>('members/auth', {fb_token}, {}, {fb_token, ...from}),

  postMembersAuthWithApple(credential: AppleCredential, from: From) {
    const apple = applePart(credential);
    return rest.post<SignedIn>('members/auth', apple, {}, {...apple, ...from});
  },

  signup: ({password = '', ...member}: {login: string; password?: string; email: string; country?: string}) =>
    rest.post<SignedIn>('members/signup', {}, {...member, password: md5(password), locale: getCurrentLang()}),

  signupWithFacebook: ({fbToken, ...member}: SocialSignUp & {fbToken: string}) =>
    socialSignUp(member, {fb_token: fbToken}, {fbToken}),

  signupWithApple: ({apple, ...member}: SocialSignUp & {apple: AppleCredential | SocialExtra}) =>
    socialSignUp(member, applePart(apple)),

  askForLostPassword: (find: string) => rest.post<{email?: string}>('members/lost', {find}),

  postMembersDelete: () => rest.post<unknown>('members/delete'),
};
