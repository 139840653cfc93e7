import type {ComponentType} from 'react';

/** No gallery: phone builds go without it. */
export const Gallery: ComponentType | null = null;
