import {type ComponentType, lazy} from 'react';

const isAsked = new URLSearchParams(globalThis.location?.search).has('gallery');

/** Shows every part of the UI kit in its states, at the address `/?gallery`. */
export const Gallery: ComponentType | null = isAsked ? lazy(() => import('./Gallery')) : null;
