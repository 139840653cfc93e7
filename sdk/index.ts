import {api} from './core/client';
import {toId} from './core/records';
import {config, user} from './core/session';
import {SdkRegistry} from './registry';

export {ApiError, OfflineError} from './core/errors';
export {type SdkPayloads, type SdkState, sdkReducers} from './registry';

type Registry = typeof SdkRegistry;

export type {Registry as SdkRegistry};

export const ApiSdk = {
  config,
  user,
  api,
  modules: SdkRegistry,

  init({
    apiExtraHeaders = {},
    ...settings
  }: Partial<typeof config> & {apiExtraHeaders?: Record<string, string>}) {
    Object.assign(config, settings);
    api.setExtraHeaders(apiExtraHeaders);
  },
  setUser({token, userId}: {token: string | null; userId?: number | string | null}) {
    user.token = token;
    user.userId = toId(userId);
  },
  setUserConnection: ({netinfo}: {netinfo: string}) => api.setUserConnection(netinfo),
  getUserConnection: () => api.getUserConnection(),
};

type Resource = keyof Registry;
type Actions<R extends Resource> = Registry[R]['actions'];
type Selectors<R extends Resource> = Registry[R] extends {selectors: infer Held}
  ? Held
  : Record<never, never>;

/** An operation of the service, ready to be dispatched. Screens do both in one, by `handle`. */
export function getAction<R extends Resource, Name extends keyof Actions<R>>(resource: R, name: Name) {
  return lookUp(resource, 'action', name) as Actions<R>[Name];
}

/** Reads what is kept of a resource: `getSelector('shows', 'getShow')(state, {showId})`. */
export function getSelector<R extends Resource, Name extends keyof Selectors<R>>(resource: R, name: Name) {
  return lookUp(resource, 'selector', name) as Selectors<R>[Name];
}

/** For names that the compiler could not check. */
function lookUp(resource: string, kind: 'action' | 'selector', name: PropertyKey): unknown {
  const modules = SdkRegistry as Record<string, Record<string, Record<PropertyKey, unknown>>>;
  const module = Object.hasOwn(modules, resource) ? modules[resource] : undefined;
  if (!module) throw new Error(`Module ${resource} does not exist.`);
  const members = module[`${kind}s`];
  if (!members) throw new Error(`Module ${resource} has no ${kind}.`);
  if (!Object.hasOwn(members, name)) {
    throw new Error(`${kind[0]?.toUpperCase()}${kind.slice(1)} ${String(name)} does not exist.`);
  }
  return members[name];
}
