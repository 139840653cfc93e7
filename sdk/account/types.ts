import type {Member} from '../members/types';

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

/**
 * The data of a sign-in or sign-up with Facebook or Apple. Not all of it is sent, but a refused sign-in carries it, so
 * that the app can continue with the registration.
 */
export type SocialExtra = Partial<SignInFrom> & {
  fb_token?: string;
  fbToken?: string;
  apple_id?: string;
  apple_token?: string;
  appleToken?: string;
  apple_nonce?: string;
  apple_mail?: string;
  apple_name?: string;
  login?: string;
  email?: string;
  country?: string;
  locale?: string;
  avatarUrl?: string | null;
};

/** What Apple says of a member at a sign-in. */
export interface AppleAccount {
  user: string;
  identityToken: string | null;
  nonce?: string;
  email: string | null;
  fullName: {givenName: string | null; familyName: string | null} | null;
}

export interface AccountPayloads {
  /** The service knows who signs in. The app decides whether they are signed in now. */
  SIGN_IN_ANSWERED: SignedIn;
  PASSWORD_MAILED: undefined;
  ACCOUNT_DELETED: undefined;
}
