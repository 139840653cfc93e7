import {combineReducers, configureStore, type Middleware, Tuple} from '@reduxjs/toolkit';
import {Hono} from 'hono';
import {type Asked, createControl, type Rule} from '#/service/control';
import {ApiSdk, getReducers} from '.';
import type {Dispatch} from './core/request';
import type {SdkState} from './state';

const host = 'http://service';

/** The service answers what a test lays out, and tells what it was asked. */
async function openService(rules: Rule[]) {
  const control = createControl(() => undefined);
  const app = new Hono().route('/__control', control.routes).use(control.watch);
  const ask = async (input: string | URL | Request, init?: RequestInit) =>
    app.fetch(new Request(input, init));

  const answer = (next: Rule[]) =>
    ask(`${host}/__control/rules`, {method: 'POST', body: JSON.stringify(next)});
  await answer(rules);
  globalThis.fetch = ask as typeof fetch;
  return {
    answer,
    /** Method and path of each request, or more of it. */
    asked: async (): Promise<Asked[]> => (await ask(`${host}/__control/requests`)).json(),
  };
}

/** A request as the store runs it: it gets to dispatch, and its result comes back. */
type Run = <R>(request: (dispatch: Dispatch, getState: () => SdkState) => Promise<R>) => Promise<R>;

const steps: Middleware = store => next => async action =>
  typeof action === 'function' ? action(store.dispatch, store.getState) : next(action);

/** The SDK signed in as member 1, with a store of its own. */
export async function openSdk(...rules: Rule[]) {
  const service = await openService(rules);
  ApiSdk.init({apiHost: host, apiKey: 'the key', siteUrl: host});
  ApiSdk.setUser({token: 'the token', userId: 1});
  ApiSdk.setUserConnection({netinfo: 'wifi'});

  const store = configureStore({
    reducer: combineReducers(getReducers()),
    middleware: () => new Tuple(steps),
    devTools: false,
  });
  return {
    ...service,
    run: store.dispatch as unknown as Run,
    dispatch: store.dispatch as unknown as Dispatch,
    getState: store.getState as () => SdkState,
  };
}
