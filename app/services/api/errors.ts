import {ApiError} from '#/sdk';

/**
 * The data of a sign-in or sign-up with Facebook or Apple. It isn't sent, but attached to the error, so that the app
 * can continue with the registration or stop the right spinner.
 */
export type SocialExtra = {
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
  fromAddAccount?: boolean;
  onboardingStarted?: boolean;
  /** The registration follows a login that found no member. */
  fromLogin?: boolean;
};

export const isSocial = (extra: SocialExtra | null | undefined): extra is SocialExtra =>
  Boolean(extra?.fb_token ?? extra?.fbToken ?? extra?.apple_token ?? extra?.appleToken);

/** The service's reasons for a refusal that the app answers in a way of its own. */
export const errorCodes = {
  refusedToken: 2001,
  privateProfile: 2002,
  invalidLogin: 3001,
  invalidNewLogin: 3005,
  invalidEmail: 3006,
  unknownMember: 4002,
  wrongPassword: 4003,
  loginTaken: 4004,
  emailTaken: 4006,
};

/** A refused request of `AppApiClient`, with what was attached to it. */
export class RestError extends ApiError {
  override name = 'RestError';

  constructor(
    refusal: ApiError,
    readonly extra: SocialExtra | null = null,
  ) {
    super(refusal.statusCode, refusal.errorCode, refusal.message, refusal.json);
  }
}
