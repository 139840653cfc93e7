import {ApiError} from '#/sdk/core/errors';

/** A refused request of the app's own client, with what its caller needs to know again when it fails. */
export class RestError extends ApiError {
  override name = 'RestError';

  constructor(
    refusal: ApiError,
    /** Never sent. */
    readonly extra: Record<string, unknown> | null = null,
  ) {
    super(refusal.statusCode, refusal.errorCode, refusal.message, refusal.json);
  }
}
