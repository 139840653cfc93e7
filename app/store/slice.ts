/*
 * Makes slices whose handlers get payloads typed by `Payloads`.
 */
import {slicesOf} from '#/sdk/core/slice';
import type {Payloads} from './payloads';

export const slice = slicesOf<Payloads>();
