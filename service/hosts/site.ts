import {Hono} from 'hono';
import type {Env} from './env';

/** The service's web site, as far as the app opens or reads it. */
export const site = new Hono<Env>();
