import type {Payloads} from './payloads';
import type {RootState} from './state';

/** Actions without a payload: `dispatch({type: 'ON_FOCUS'})`. */
export type PlainAction<T extends keyof Payloads = keyof Payloads> = {
  type: T;
} & (Payloads[T] extends undefined ? {payload?: undefined} : {payload: Payloads[T]});

/**
 * Every dispatch returns a promise that never rejects. It resolves with a value if the action worked, and with nothing
 * if a request failed. That was reported already, and the caller changes nothing.
 */
export interface AppDispatch {
  /** Several steps, as one. */
  <R>(steps: Steps<R>): Promise<R | undefined>;
  // Last because the compiler's errors are about the last overload, and this is the most common.
  /** The state has changed and all listeners have run before this returns. */
  <T extends keyof Payloads>(action: PlainAction<T>): Promise<PlainAction<T>>;
}

export type Steps<R> = (dispatch: AppDispatch, getState: () => RootState) => Promise<R> | R;
