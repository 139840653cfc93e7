import type {SdkState} from '#/sdk';

/** The app's own slices. */
export interface AppState {
  /** The most recent action: how those who follow the store learn what has just happened. */
  lastAction: string;
  lastPayload: unknown;
}

export interface RootState extends SdkState, AppState {}
