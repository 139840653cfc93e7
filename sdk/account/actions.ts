import {api} from '../core/client';
import {ApiError} from '../core/errors';
import type {Query} from '../core/http';
import {md5} from '../core/md5';
import type {Request} from '../core/request';
import {text} from '../core/schema';
import {signedIn} from './schema';
import type {AppleAccount, SignInFrom, SocialExtra} from './types';

const enter =
  (path: string, query: Query, body?: unknown, extra?: SocialExtra): Request<'SIGN_IN_ANSWERED'> =>
  async dispatch => {
    const payload = await api.post(path, query, signedIn, body).catch(error => {
      if (extra && error instanceof ApiError) error.extra = extra;
      throw error;
    });
    return dispatch({type: 'SIGN_IN_ANSWERED', payload});
  };

export const doSignIn = ({login, password = ''}: {login?: string; password?: string}) =>
  enter('members/auth', {password: md5(password), login});

export const doSignInWithFacebook = ({fb_token, ...from}: {fb_token: string} & SignInFrom) =>
  enter('members/auth', {fb_token}, {}, {fb_token, ...from});

export function doSignInWithApple({apple, ...from}: {apple: AppleAccount} & SignInFrom) {
  const sent = applePart(apple);
  return enter('members/auth', sent, {}, {...sent, ...from});
}

/** From Apple's account, or from what a refused sign-in carried. */
function applePart(apple: AppleAccount | SocialExtra) {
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

interface SignUp {
  login: string;
  email?: string;
  country?: string;
  locale: string;
}

export const doSignUp = ({password = '', login, email, country, locale}: SignUp & {password?: string}) =>
  enter('members/signup', {}, {login, email, password: md5(password), country, locale});

export const doSignUpWithFacebook = ({fbToken, ...member}: SignUp & {fbToken: string}) =>
  enter('members/signup', {...member, fb_token: fbToken});

export const doSignUpWithApple = ({apple, ...member}: SignUp & {apple: AppleAccount | SocialExtra}) =>
  enter('members/signup', {...member, ...applePart(apple)});

/** Asks for a mail to set a new password. Succeeds when it is on its way. */
export const doAskForPassword =
  ({find}: {find: string}): Request<'PASSWORD_MAILED'> =>
  async dispatch => {
    const {email} = await api.post('members/lost', {find}, {email: text()});
    if (email !== 'sent') throw new Error('The service sent no mail');
    return dispatch({type: 'PASSWORD_MAILED', payload: undefined});
  };

export const doDeleteAccount = (): Request<'ACCOUNT_DELETED'> => async dispatch => {
  await api.post('members/delete');
  return dispatch({type: 'ACCOUNT_DELETED', payload: undefined});
};
