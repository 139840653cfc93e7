import type {AppRequests, Payloads} from './payloads';
import type {RootState} from './state';

/** What only says that something happened carries nothing: `dispatch({type: 'ON_FOCUS'})`. */
export type PlainAction<T extends keyof Payloads = keyof Payloads> = {
  type: T;
} & (Payloads[T] extends undefined ? {payload?: undefined} : {payload: Payloads[T]});

/**
 * Every dispatch gives a promise that never rejects. It holds a value when the action worked, and none when a
 * request of it failed: that was reported already, so the caller only leaves everything as it stands.
 */
export interface AppDispatch {
  /** Several steps, as one. */
  <R>(steps: Steps<R>): Promise<R | undefined>;
  /** An action that carries its pending request. */
  <T extends keyof AppRequests>(action: {
    type: T;
    payload: Promise<AppRequests[T]>;
  }): Promise<{value: AppRequests[T]} | undefined>;
  // The compiler explains a mistake by the last of these, so it is the commonest.
  /** The state has changed, and everybody who listens has heard of it, before this returns. */
  <T extends keyof Payloads>(action: PlainAction<T>): Promise<PlainAction<T>>;
}

export type Steps<R> = (dispatch: AppDispatch, getState: () => RootState) => Promise<R> | R;
