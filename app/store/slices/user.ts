import type {SignedIn, SocialExtra} from '#/sdk/account/types';
import {slice} from '../slice';

/** Whoever uses the app: how far they are with signing in. The member's record is `getUser` of the SDK. */
interface UserState {
  /** Null until the stored token is read, false without one. */
  token: string | false | null;
  /** The member has logged out or left the service, and the app is about to restart. */
  logoutEvent: boolean;
  /** What Facebook or Apple told of somebody without an account here. */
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
  logoutEvent: false,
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

const leave = (state: UserState): UserState => ({...state, logoutEvent: true});

export const user = slice<UserState>(initial, {
  SIGNED_IN: (state, {token}) => ({...state, token}),
  USER_AUTOLOGIN: (state, token) => ({...state, token: token || false}),
  USER_LOGOUT: leave,
  ACCOUNT_DELETED: leave,

  FACEBOOK_REGISTER: (state, facebookUser) => ({
    ...state,
    facebookUser,
    avatarUrl: facebookUser.avatarUrl ?? state.avatarUrl,
  }),
  APPLE_REGISTER: (state, appleUser) => ({...state, appleUser}),

  ADD_AVATAR: (state, avatarUrl) => ({...state, avatarUrl}),
  ONE_SIGNAL_PLAYER_ID: (state, {id}) => ({...state, oneSignalPlayerId: id}),
  ONBOARDING_STARTED: (state, onboardingStarted) => ({...state, onboardingStarted}),
  ONBOARDING_COMPLETED: (state, onboardingCompleted) => ({...state, onboardingCompleted}),
  FROM_ADD_ACCOUNT: (state, fromAddAccount) => ({...state, fromAddAccount}),
});
