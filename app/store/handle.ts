import {operations} from '#/sdk';
import {AppStore} from '.';

type Resources = typeof operations;
type Result<A> = A extends (...params: never[]) => (...stores: never[]) => Promise<infer T> ? T : never;
type Asked<R> = {
  [Name in keyof R]: (
    ...params: R[Name] extends (...params: infer P) => unknown ? P : never
  ) => Promise<Result<R[Name]> | undefined>;
};

/** Steps with a name, by which a failure is reported. */
export const named = <Step extends object>(name: string, step: Step): Step =>
  Object.assign(step, {type: name});

const asked = new Map<string, unknown>();

/**
 * The operations of one of the service's resources, the only way to ask for something: `handle('shows').doAddShow({showId})`.
 *
 * Each resolves with the dispatched action, or with nothing if the request failed. That was reported already: the caller
 * shows no success, and changes nothing.
 */
export function handle<R extends keyof Resources>(resource: R): Asked<Resources[R]> {
  if (!asked.has(resource)) {
    const dispatching = Object.entries(operations[resource]).map(([name, create]) => [
      name,
      (...params: never[]) =>
        AppStore.dispatch(named(name, (create as (...params: never[]) => never)(...params))),
    ]);
    asked.set(resource, Object.fromEntries(dispatching));
  }
  return asked.get(resource) as Asked<Resources[R]>;
}
