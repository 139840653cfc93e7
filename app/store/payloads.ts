import type {SdkPayloads} from '#/sdk';
import type {RestError} from '#/app/services/api/errors';

/**
 * Requests that the app sends itself, by action type, with what the service answers.
 *
 * Dispatched with the pending request as payload, such an action reaches the slices as `…_PENDING`, then as
 * `…_FULFILLED` with the answer or `…_REJECTED` with the failure.
 */
// biome-ignore lint/suspicious/noEmptyInterface: slices add what they answer to
export interface AppRequests {}

/** Plain actions of the app, by type, with what they carry. */
// biome-ignore lint/suspicious/noEmptyInterface: slices add what they answer to
export interface AppActions {}

type Pending = {[T in keyof AppRequests & string as `${T}_PENDING`]: undefined};
type Fulfilled = {[T in keyof AppRequests & string as `${T}_FULFILLED`]: AppRequests[T]};
type Rejected = {[T in keyof AppRequests & string as `${T}_REJECTED`]: RestError | undefined};

/** Everything that can happen in the store. */
export interface Payloads extends SdkPayloads, AppActions, Pending, Fulfilled, Rejected {}
