import {configureStore, type Middleware, Tuple} from '@reduxjs/toolkit';
import type {Asked, Rule} from '#/service/control';
import {openService} from '#/service/testing';
import {tokenOf} from '#/service/world/members';
import {ApiSdk, sdkReducers} from '.';
import {layered} from './core/layers';
import {openOutbox} from './core/outbox';
import type {Dispatch} from './core/request';
import {signed} from './core/slice';
import type {SdkState} from './registry';

const host = 'http://service';

/** The default member. The service's README tells what she has watched. */
export const ada = {userId: 101, token: tokenOf('ada')};

/** Replaces `fetch` by a service for this test. `rules` override its answers. */
async function openNetwork(rules: Rule[]) {
  const service = openService();
  const answer = (next: Rule[]) =>
    service.fetch(`${host}/__control/rules`, {method: 'POST', body: JSON.stringify(next)});
  await answer(rules);
  globalThis.fetch = service.fetch as typeof fetch;
  return {
    /** Other rules from now on. */
    answer,
    /** Method and path of each request, or more of it. */
    asked: async (): Promise<Asked[]> => (await service.fetch(`${host}/__control/requests`)).json(),
  };
}

/** A request as the store runs it: it gets to dispatch, and its result comes back. */
type Run = <R>(request: (dispatch: Dispatch, getState: () => SdkState) => Promise<R>) => Promise<R>;

const steps: Middleware = store => next => async action =>
  typeof action === 'function' ? action(store.dispatch, store.getState) : next(signed(action as object));

const openStore = () =>
  configureStore({
    reducer: layered(sdkReducers),
    middleware: () => new Tuple(steps),
    devTools: false,
  });

/** The app's store, in tests that show screens. */
let shown: Pick<ReturnType<typeof openStore>, 'dispatch' | 'getState'> | undefined;
export const handInStore = (store: object) => {
  shown = store as typeof shown;
};

/** Opens the SDK with a service of its own, and the store that screens show. Without screens, that is a new one. */
export async function openSdk(...rules: Rule[]) {
  ApiSdk.setUserConnection({netinfo: 'wifi'});
  openOutbox(); // an earlier test may have left changes
  const network = await openNetwork(rules);
  ApiSdk.init({apiHost: host, apiKey: 'the key', siteUrl: host});
  ApiSdk.setUser(ada);

  const store = shown ?? openStore();
  return {
    ...network,
    run: store.dispatch as unknown as Run,
    dispatch: store.dispatch as unknown as Dispatch,
    getState: store.getState as () => SdkState,
  };
}
