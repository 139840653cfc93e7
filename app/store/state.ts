/*
 * Types the whole store: the SDK's state plus what each app reducer returns.
 */
import type {SdkState} from '#/sdk';
import type {appReducers} from './reducers';

/** The app's own slices. */
type AppState = {[K in keyof typeof appReducers]: ReturnType<(typeof appReducers)[K]>};

export interface RootState extends SdkState, AppState {}
