import {combineReducers} from '@reduxjs/toolkit';
import {getReducers} from '#/sdk';
import type {AppState, RootState} from './state';

type Action = {type: string; payload?: unknown};
type Reducers<S> = {[K in keyof S]: (held: S[K] | undefined, action: Action) => S[K]};

const appReducers: Reducers<AppState> = {
  lastAction: (_, {type}) => type,
  lastPayload: (_, {payload}) => payload || null,
};

const combined = combineReducers({...appReducers, ...getReducers()}) as unknown as (
  state: RootState | undefined,
  action: Action,
) => RootState;

/** Whoever logs out or leaves the service takes everything along. */
const RESETS = ['USER_LOGOUT_FULFILLED', 'USER_DEACTIVATE_FULFILLED'];

export const rootReducer = (state: RootState | undefined, action: Action): RootState =>
  combined(RESETS.includes(action.type) ? undefined : state, action);
