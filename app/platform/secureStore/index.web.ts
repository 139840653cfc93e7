import {browserStore} from '../keyValue/index.web';
import type {SecureStore} from './types';

/** For development only: a browser has no safe place for secrets. */
export const secureStore: SecureStore = browserStore('secure/');
