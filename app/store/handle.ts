import {getAction, type SdkRegistry} from '#/sdk';
import {AppStore} from '.';

type Actions<R extends keyof SdkRegistry> = SdkRegistry[R]['actions'];
type Result<A> = A extends (...params: never[]) => (...stores: never[]) => Promise<infer T> ? T : never;

/**
 * Calls an operation of the service by name: `handle('shows', 'doAddShow')({showId})`. Resolves with the dispatched
 * action, or with nothing if the request failed. That was reported already: the caller shows no success, and changes
 * nothing.
 */
export function handle<R extends keyof SdkRegistry, A extends keyof Actions<R>>(resource: R, name: A) {
  const create = getAction(resource, name as never) as unknown as (...params: unknown[]) => never;
  return (...params: Actions<R>[A] extends (...params: infer P) => unknown ? P : never) =>
    AppStore.dispatch(create(...params)) as Promise<Result<Actions<R>[A]> | undefined>;
}
