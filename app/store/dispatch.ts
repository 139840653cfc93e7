import type {AppRequests, Payloads} from './payloads';
import type {RootState} from './state';

export type PlainAction<T extends keyof Payloads = keyof Payloads> = {type: T; payload: Payloads[T]};

/**
 * Every dispatch gives a promise that never rejects. It holds a value when the action worked, and none when a
 * request of it failed: that was reported already, so the caller only leaves everything as it stands.
 */
export interface AppDispatch {
  /** The state has changed, and everybody who listens has heard of it, before this returns. */
  <T extends keyof Payloads>(action: {type: T; payload: Payloads[T]}): Promise<PlainAction<T>>;
  /** An action that carries its pending request. */
  <T extends keyof AppRequests>(action: {
    type: T;
    payload: Promise<AppRequests[T]>;
  }): Promise<{value: AppRequests[T]} | undefined>;
  /** Several steps, as one. */
  <R>(steps: Steps<R>): Promise<R | undefined>;
}

export type Steps<R> = (dispatch: AppDispatch, getState: () => RootState) => Promise<R> | R;
