import type {SocialExtra} from '../account/types';
import {ApiError} from './errors';
import type {Dispatch} from './request';

/** For what a member fills in: tells the form whether it was refused, and why. */
export async function refusable<T>(
  dispatch: Dispatch,
  request: Promise<T>,
  extra: SocialExtra | null = null,
): Promise<T> {
  try {
    return await request;
  } catch (error) {
    const refusal = error instanceof ApiError ? error : null;
    if (refusal) refusal.extra = extra;
    void dispatch({type: 'FORM_REFUSED', payload: refusal?.statusCode === 400 ? refusal : null});
    throw error;
  }
}
