import type {SdkPayloads, SdkState} from '../registry';

/** The type of a plain action of the SDK: what happened. */
export type SdkType = keyof SdkPayloads;
export type SdkAction<T extends SdkType = SdkType> = {type: T; payload: SdkPayloads[T]};

/** One of several actions, told apart by its type. */
export type OneOf<T extends SdkType> = {[K in T]: SdkAction<K>}[T];

/** Dispatches an action of the SDK. The store has changed before this returns. */
export type Dispatch = <T extends SdkType>(action: {
  type: T;
  payload: SdkPayloads[T];
}) => Promise<SdkAction<T>>;

/**
 * A request, which dispatches an action with the answer. `Else` is null for those that are skipped if everything is
 * there already.
 */
export type Request<T extends SdkType, Else = never> = (
  dispatch: Dispatch,
  getState: () => SdkState,
) => Promise<SdkAction<T> | Else>;
