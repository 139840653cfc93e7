import {api} from './core/client';
import {toId} from './core/records';
import {config, user} from './core/session';
import type {Reducer} from './core/slice';
import {SdkRegistry} from './registry';
import type {SdkState} from './state';

export {ApiError, OfflineError} from './core/errors';
export type {Dispatch, SdkAction, SdkType} from './core/request';
export type {SdkPayloads} from './payloads';
export type {SdkState} from './state';

type Registry = typeof SdkRegistry;

export type {Registry as SdkRegistry};

type Resource = keyof Registry;
type Members<R extends Resource, Kind extends string> =
  Registry[R] extends Record<Kind, infer M> ? M : Record<never, never>;

/** The one door to the service's API: its settings, whose data is "mine", and the resources by name. */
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

export function getAction<R extends Resource, A extends keyof Members<R, 'actions'>>(resource: R, name: A) {
  return lookUp(resource, 'action', name) as Members<R, 'actions'>[A];
}

export function getSelector<R extends Resource, S extends keyof Members<R, 'selectors'>>(
  resource: R,
  name: S,
) {
  return lookUp(resource, 'selector', name) as Members<R, 'selectors'>[S];
}

/** `shows` of `shows` lives under `shows`, `episodes` of `shows` under `showsEpisodes`. */
type StoreKey<R extends string, N extends string> = N extends R ? N : `${R}${Capitalize<N>}`;

export function getReducer<R extends Resource, N extends keyof Members<R, 'reducers'> & string>(
  resource: R,
  name: N,
) {
  const key = (name as string) === resource ? name : `${resource}${name[0]?.toUpperCase()}${name.slice(1)}`;
  return {[key]: lookUp(resource, 'reducer', name)} as Record<StoreKey<R, N>, Members<R, 'reducers'>[N]>;
}

type Mounted = Together<
  {
    [R in Resource]: {
      [N in keyof Members<R, 'reducers'> & string as StoreKey<R, N>]: Members<R, 'reducers'>[N];
    };
  }[Resource]
>;
type Together<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** All of them, as the store mounts them. A slice of the state that no resource has a reducer for doesn't compile. */
export function getReducers(): {[K in keyof SdkState]: Reducer<SdkState[K]>} {
  const modules = Object.entries(SdkRegistry as Record<string, {reducers?: object}>);
  const mounted = modules.flatMap(([resource, {reducers = {}}]) =>
    Object.keys(reducers).map(name => getReducer(resource as Resource, name as never)),
  );
  return Object.assign({}, ...mounted) as Mounted;
}

/** The compiler checks the names; this is for those that come from outside. */
function lookUp(resource: string, kind: 'action' | 'selector' | 'reducer', name: PropertyKey): unknown {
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
