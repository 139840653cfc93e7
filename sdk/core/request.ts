import type {SdkPayloads, SdkState} from '../registry';

/** The type of a plain action of the SDK: what happened. */
export type SdkType = keyof SdkPayloads;
export type SdkAction<T extends SdkType = SdkType> = {type: T; payload: SdkPayloads[T]};

/** The store has changed before dispatch returns; its promise gives the action back. */
export type Dispatch = <T extends SdkType>(action: {
  type: T;
  payload: SdkPayloads[T];
}) => Promise<SdkAction<T>>;

/**
 * A request to the service, which ends in the action that tells what happened. With null as `Else` it may also end
 * in that, since everything was held already.
 */
export type Request<T extends SdkType, Else = never> = (
  dispatch: Dispatch,
  getState: () => SdkState,
) => Promise<SdkAction<T> | Else>;
