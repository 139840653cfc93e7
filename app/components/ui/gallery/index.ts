import type {ComponentType} from 'react';

/** Phone builds go without it. */
export const Gallery: ComponentType | null = null;
