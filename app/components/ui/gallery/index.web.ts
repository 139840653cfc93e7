import {type ComponentType, lazy} from 'react';

const isAsked = new URLSearchParams(globalThis.location?.search).has('gallery');

/** The UI kit at a glance, for those who work on it: every part in its states, at the address `/?gallery`. */
export const Gallery: ComponentType | null = isAsked ? lazy(() => import('./Gallery')) : null;
