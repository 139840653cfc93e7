import {ApiError, ApiSdk} from '#/sdk';
import type {Query} from '#/sdk/core/client';
import {RestError, type SocialExtra} from './errors';

const {api} = ApiSdk;

/** The SDK's client, whose refusals become a `RestError` with what the caller attached. */
export const rest = {
  get: <T>(path: string, query?: Query) => refusing(api.get<T>(path, query)),
  post: <T>(path: string, query?: Query, body?: unknown, extra?: SocialExtra) =>
    refusing(api.post<T>(path, query, body), extra),
  remove: <T>(path: string, query?: Query) => refusing(api.remove<T>(path, query)),
  upload: <T>(path: string, form: FormData) => refusing(api.upload<T>(path, form)),
};

async function refusing<T>(answer: Promise<T>, extra?: SocialExtra): Promise<T> {
  try {
    return await answer;
  } catch (error) {
    throw error instanceof ApiError ? new RestError(error, extra) : error;
  }
}

/** Lists are sent as one parameter; an empty list as none. */
export const joined = (list: readonly (string | number)[] = []) =>
  list.length > 0 ? list.join(',') : undefined;
