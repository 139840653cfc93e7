import {slicesOf} from '#/sdk/core/slice';
import type {Payloads} from './payloads';

/** A slice of the app: what it starts as, and what each action makes of it. */
export const slice = slicesOf<Payloads>();
