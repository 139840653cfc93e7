import {type ApiError, operations} from '#/sdk';
import {isRefusal} from '#/sdk/core/errors';
import {AppStore} from '.';
import type {Steps} from './dispatch';

type Resources = typeof operations;
type Params<O> = O extends (...params: infer P) => unknown ? P : never;
type Answer<O> = O extends (...params: never[]) => (...stores: never[]) => Promise<infer T> ? T : never;
type Handled<R> = {
  [Name in keyof R]: (...params: Params<R[Name]>) => Promise<Answer<R[Name]> | undefined>;
};
type Attempted<R> = {
  [Name in keyof R]: (...params: Params<R[Name]>) => Promise<Attempt<Answer<R[Name]>>>;
};

/** What came of a request. Without answer and refusal it has failed, and may work later. */
export interface Attempt<T> {
  answer?: T;
  /** The service has said no, and why. */
  refusal?: Refusal;
}
export type Refusal = ApiError & {readonly errorCode: number};

/** Without a reason, it may come from anybody on the way to the service. */
const hasReason = (error: unknown): error is Refusal =>
  isRefusal(error) && (error as ApiError).errorCode !== undefined;

/** Gives a step a name, by which its failure is reported. */
export const named = <Step extends object>(name: string, step: Step): Step =>
  Object.assign(step, {type: name});

/** Gives the operations of a resource, each of which runs its request in this way. */
function running(run: (name: string, request: Steps<unknown>) => Promise<unknown>) {
  const known = new Map<keyof Resources, unknown>();
  return (resource: keyof Resources) => {
    if (!known.has(resource)) {
      const runs = Object.entries(operations[resource]).map(([name, create]) => [
        name,
        (...params: never[]) => run(name, (create as (...params: never[]) => Steps<unknown>)(...params)),
      ]);
      known.set(resource, Object.fromEntries(runs));
    }
    return known.get(resource);
  };
}

const handled = running((name, request) => AppStore.dispatch(named(name, request)));

const attempted = running(async (name, request) => {
  let refusal: Refusal | undefined;
  const answer = await AppStore.dispatch(
    named(name, async (...store: Parameters<Steps<unknown>>) => {
      try {
        return await request(...store);
      } catch (error) {
        if (hasReason(error)) refusal = error;
        throw error;
      }
    }),
  );
  return {answer, refusal};
});

/**
 * The operations of one of the service's resources, the way to ask for something:
 * `handle('shows').doAddShow({showId})`.
 *
 * Each resolves with the dispatched action, or with nothing if the request failed. That was reported already: the
 * caller shows no success, and changes nothing.
 */
export const handle = <R extends keyof Resources>(resource: R) => handled(resource) as Handled<Resources[R]>;

/**
 * Like `handle`, for callers that must know whether the service has said no, and why:
 *
 *     const {answer, refusal} = await attempt('reports').doAddReport(report);
 */
export const attempt = <R extends keyof Resources>(resource: R) =>
  attempted(resource) as Attempted<Resources[R]>;
