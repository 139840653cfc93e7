import {api} from '../core/client';
import {ApiError, errorCodes, isRefusal} from '../core/errors';
import type {Query} from '../core/http';
import {md5} from '../core/md5';
import type {Request} from '../core/request';
import {text} from '../core/schema';
import {signedIn} from './schema';
import type {AppleAccount, SignedIn, SignInFrom, SocialExtra} from './types';

const entering =
  (ask: () => Promise<SignedIn>): Request<'SIGN_IN_ANSWERED'> =>
  async dispatch =>
    dispatch({type: 'SIGN_IN_ANSWERED', payload: await ask()});

/** Asks whose account it is. `proof` is a name or an address with the password, or an account elsewhere. */
const askWho = (proof: Query) => api.tell('members/auth', proof, signedIn);

export const doSignIn = ({login, password = ''}: {login?: string; password?: string}) =>
  entering(() => askWho({password: md5(password), login}));

const enterFrom = (proof: Query, extra: SocialExtra) =>
  entering(() =>
    askWho(proof).catch(error => {
      if (error instanceof ApiError) error.extra = extra;
      throw error;
    }),
  );

export const doSignInWithFacebook = ({fb_token, ...from}: {fb_token: string} & SignInFrom) =>
  enterFrom({fb_token}, {fb_token, ...from});

export function doSignInWithApple({apple, ...from}: {apple: AppleAccount} & SignInFrom) {
  const proof = applePart(apple);
  return enterFrom(proof, {...proof, ...from});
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

const isTaken = (error: unknown) =>
  error instanceof ApiError &&
  (error.errorCode === errorCodes.loginTaken || error.errorCode === errorCodes.emailTaken);

/**
 * Opens an account. If the answer to a first try was lost, the next one finds the member's own name and address taken.
 * Whoever proves that the account is theirs is let in. Anybody else hears what is taken, and nothing of a password.
 */
const join = (proof: Query, query: Query, body?: unknown) =>
  entering(async () => {
    try {
      return await api.post('members/signup', query, signedIn, body);
    } catch (error) {
      if (!isTaken(error)) throw error;
      return await askWho(proof).catch(failure => {
        throw isRefusal(failure) ? error : failure;
      });
    }
  });

/** The address proves whose account it is. The same name and password somebody else may have chosen, too. */
export function doSignUp({password = '', login, email, country, locale}: SignUp & {password?: string}) {
  const digest = md5(password);
  return join({password: digest, login: email}, {}, {login, email, password: digest, country, locale});
}

export const doSignUpWithFacebook = ({fbToken, ...member}: SignUp & {fbToken: string}) =>
  join({fb_token: fbToken}, {...member, fb_token: fbToken});

export function doSignUpWithApple({apple, ...member}: SignUp & {apple: AppleAccount | SocialExtra}) {
  const proof = applePart(apple);
  return join(proof, {...member, ...proof});
}

/** Asks for a mail to set a new password. Succeeds when it is on its way. */
export const doAskForPassword =
  ({find}: {find: string}): Request<'PASSWORD_MAILED'> =>
  async dispatch => {
    const {email} = await api.tell('members/lost', {find}, {email: text()});
    if (email !== 'sent') throw new Error('The service sent no mail');
    return dispatch({type: 'PASSWORD_MAILED', payload: undefined});
  };

export const doDeleteAccount = (): Request<'ACCOUNT_DELETED'> => async dispatch => {
  await api.post('members/delete');
  return dispatch({type: 'ACCOUNT_DELETED', payload: undefined});
};
