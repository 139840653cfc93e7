/*
 * Builds the app's store and ties it to the phone's storage. The state starts from what `restore`
 * makes of the reducers' initial state. What is dispatched passes `failures`, `steps` and
 * `reacting` on its way to the reducers, while storage asks the store through callbacks whose data
 * is meant.
 */
import {configureStore, type Middleware, Tuple} from '@reduxjs/toolkit';
import {createElement, type ReactNode} from 'react';
import {Provider, useSelector as useAnySelector} from 'react-redux';
import {connectStorage} from '#/app/services/storage';
import {VISITOR} from '#/app/services/storage/places';
import type {AppDispatch} from './dispatch';
import {failures} from './failures';
import {reacting} from './onAction';
import {persist, restore} from './persistence';
import {rootReducer} from './reducers';
import type {RootState} from './state';

export type {RootState} from './state';

/**
 * A function gets the store's own dispatch, so what it dispatches passes the whole chain again. It
 * never reaches `reacting` or the reducers itself.
 */
const steps: Middleware = store => next => action =>
  typeof action === 'function' ? action(store.dispatch, store.getState) : next(action);

const store = configureStore({
  reducer: rootReducer,
  preloadedState: restore(rootReducer(undefined, {type: ''})),
  // First of all `failures`, so that a dispatch never rejects.
  middleware: () => new Tuple(failures, steps, reacting),
  devTools: false,
});

export const AppStore = store as unknown as Omit<typeof store, 'dispatch'> & {dispatch: AppDispatch};
export const persistor = persist(AppStore);

export const StoreProvider = (props: {children: ReactNode}) => createElement(Provider, {store, ...props});

/** Renders the component again when the result changes: `useSelector(state => state.user.token)`. */
export const useSelector = useAnySelector.withTypes<RootState>();

/** Who is signed in, if anybody. */
export const useMyId = (): number | null => useSelector(({user, me}) => (user.token ? me : null));

connectStorage({
  getStorageKey() {
    const {accounts, user} = AppStore.getState();
    // Without an account for the token, the visitor's place is used.
    return accounts[user.token || '']?.storageKey ?? VISITOR;
  },
  emptyLists: persistor.empty,
  resetTags: () => void AppStore.dispatch({type: 'FILTER_TAGS_RESET'}),
});
