import type {ApiError} from '#/sdk';
import type {SignedIn, SocialExtra} from '#/sdk/account/types';
import {errorCodes} from '#/sdk/core/errors';
import {slice} from '../slice';

/** Whoever uses the app: how far they are with signing in. The member's record is `getUser` of the SDK. */
interface UserState {
  /** Null until the stored token is read, false without one. */
  token: string | false | null;
  /** Why the last sign-in, registration or lost password was refused. */
  error: ApiError | null;
  /** The member has logged out or left the service, and the app is about to restart. */
  logoutEvent: boolean;
  /** A social sign-in found no account, so that registration has to ask for a nickname. */
  askForFacebookNickname: boolean;
  /** From Facebook or Apple, or attached to the refused sign-in. */
  facebookUser: SocialExtra | null;
  appleUser: SocialExtra | null;
  /** The push service's id of this device. */
  oneSignalPlayerId: string | null;
  /** The picture chosen as avatar, until it is uploaded. */
  avatarUrl: string | null;
  onboardingStarted: boolean;
  onboardingCompleted: boolean;
  /** The current sign-in adds a further account to the device. */
  fromAddAccount: boolean;
}

export interface UserActions {
  /** The token kept on the device, null when nobody is signed in. */
  USER_AUTOLOGIN: string | null;
  /** The device keeps the token of whoever has signed in or up. */
  SIGNED_IN: SignedIn;
  USER_LOGOUT: undefined;
  FACEBOOK_REGISTER: SocialExtra;
  APPLE_REGISTER: SocialExtra;
  ONE_SIGNAL_PLAYER_ID: {id: string};
  ADD_AVATAR: string | null;
  ONBOARDING_STARTED: boolean;
  ONBOARDING_COMPLETED: boolean;
  FROM_ADD_ACCOUNT: boolean;
}

const initial: UserState = {
  token: null,
  error: null,
  logoutEvent: false,
  askForFacebookNickname: false,
  facebookUser: null,
  appleUser: null,
  oneSignalPlayerId: null,
  avatarUrl: null,
  onboardingStarted: false,
  onboardingCompleted: false,
  fromAddAccount: false,
};

export const isSocial = (extra: SocialExtra | null | undefined): extra is SocialExtra =>
  Boolean(extra?.fb_token ?? extra?.fbToken ?? extra?.apple_token ?? extra?.appleToken);

function refuse(held: UserState, error: ApiError | null): UserState {
  const extra = error?.extra;
  // A social sign-up from the login screen needs another name.
  const isNewcomer =
    error?.errorCode === errorCodes.loginTaken && isSocial(extra) && extra.fromLogin === true;
  return isNewcomer
    ? {...held, error, askForFacebookNickname: true, facebookUser: extra, appleUser: extra}
    : {...held, error};
}
const leave = (held: UserState): UserState => ({...held, logoutEvent: true});

export const user = slice<UserState>(initial, {
  SIGNED_IN: (held, {token}) => ({...held, token, error: null}),
  USER_AUTOLOGIN: (held, token) => ({...held, token: token || false}),
  USER_LOGOUT: leave,
  ACCOUNT_DELETED: leave,

  SIGN_IN_REFUSED: refuse,
  FACEBOOK_REGISTER: (held, facebookUser) => ({...held, askForFacebookNickname: true, facebookUser}),
  APPLE_REGISTER: (held, appleUser) => ({...held, askForFacebookNickname: true, appleUser}),

  ADD_AVATAR: (held, avatarUrl) => ({...held, avatarUrl}),
  ONE_SIGNAL_PLAYER_ID: (held, {id}) => ({...held, oneSignalPlayerId: id}),
  ONBOARDING_STARTED: (held, onboardingStarted) => ({...held, onboardingStarted}),
  ONBOARDING_COMPLETED: (held, onboardingCompleted) => ({...held, onboardingCompleted}),
  FROM_ADD_ACCOUNT: (held, fromAddAccount) => ({...held, fromAddAccount}),
});
