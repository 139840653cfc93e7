import type {Middleware} from '@reduxjs/toolkit';

/** Reports a failed action: logs it, tells the member where that helps, and ends it. */
export type FailureHandler = (error: unknown, action: unknown) => void;

let handleFailure: FailureHandler = () => undefined;

/** Handed in at start, since alerts and restarts stand above the store. */
export function setFailureHandler(handler: FailureHandler): void {
  handleFailure = handler;
}

/** Whatever goes wrong with the report, it is not the caller's. */
export function report(error: unknown, action: unknown): void {
  try {
    handleFailure(error, action);
  } catch {}
}

/** A failure goes no further than this: the caller's promise ends without a value, and its chain goes on. */
export const failures: Middleware = () => next => async action => {
  try {
    return await next(action);
  } catch (error) {
    report(error, action);
    return undefined;
  }
};
