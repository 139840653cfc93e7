import type {SdkPayloads} from '../payloads';
import type {SdkState} from '../state';

/** The type of a plain action of the SDK: what happened. */
export type SdkType = keyof SdkPayloads;
export type SdkAction<T extends SdkType = SdkType> = {type: T; payload: SdkPayloads[T]};

/** The store has changed before dispatch returns; its promise gives the action back. */
export type Dispatch = <T extends SdkType>(action: {
  type: T;
  payload: SdkPayloads[T];
}) => Promise<SdkAction<T>>;

/** A request to the service, which ends in the action that tells what happened. */
export type Request<T extends SdkType> = (
  dispatch: Dispatch,
  getState: () => SdkState,
) => Promise<SdkAction<T>>;

/** Reads that ask only for what is not held yet end in nothing when everything is. */
export type RequestIfMissing<T extends SdkType> = (
  dispatch: Dispatch,
  getState: () => SdkState,
) => Promise<SdkAction<T> | null>;
