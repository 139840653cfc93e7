/** A request that the service refused, or whose answer could not be read. */
export class ApiError extends Error {
  override name = 'ApiError';

  constructor(
    readonly statusCode: number,
    /** The service's own code, where it gave one. */
    readonly errorCode: number | undefined,
    message: string,
    readonly json: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

/** A request that wasn't sent, since there is no connection. The banner already says so. */
export class OfflineError extends Error {
  override name = 'OfflineError';

  constructor() {
    super('No connection');
  }
}
