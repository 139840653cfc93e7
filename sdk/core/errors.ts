import type {SocialExtra} from '../account/types';

/** A request that the service refused, or whose answer could not be read. */
export class ApiError extends Error {
  override name = 'ApiError';
  /** What a refused sign-in had at hand. */
  extra: SocialExtra | null = null;

  constructor(
    readonly statusCode: number,
    /** The service's own code, where it gave one. */
    readonly errorCode: number | undefined,
    message: string,
    /** What the service said. Nothing if a page came instead, or words. */
    readonly json?: Record<string, unknown>,
  ) {
    super(message);
  }
}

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

/** A request that wasn't sent, since there is no connection. The banner already says so. */
export class OfflineError extends Error {
  override name = 'OfflineError';

  constructor() {
    super('No connection');
  }
}

/**
 * Whether the service has said no. A broken or busy one hasn't, nor has one that doesn't know the member's token any
 * more, or who stands before it, such as a hotel's page or a gateway: only its own answers say why.
 */
export function isRefusal(error: unknown): boolean {
  if (!(error instanceof ApiError) || error.errorCode === errorCodes.refusedToken) return false;
  const {statusCode, json} = error;
  return Boolean(json?.errors) && statusCode < 500 && ![408, 425, 429].includes(statusCode);
}
