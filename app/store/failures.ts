import type {Middleware} from '@reduxjs/toolkit';

/** Logs a failed action, and tells the member where that helps. */
export type FailureHandler = (error: unknown, action: unknown) => void;

let handleFailure: FailureHandler = () => undefined;

/** Sets what reports failures. Called at start, since alerts and restarts must not be imported here. */
export function setFailureHandler(handler: FailureHandler): void {
  handleFailure = handler;
}

/** Reports a failed action. An error in the report itself must not reach the caller. */
export function report(error: unknown, action: unknown): void {
  try {
    handleFailure(error, action);
  } catch {}
}

/** Turns failures into promises that resolve with nothing. */
export const failures: Middleware = () => next => async action => {
  try {
    return await next(action);
  } catch (error) {
    report(error, action);
    return undefined;
  }
};
