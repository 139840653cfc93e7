import {browserStore} from '../keyValue/index.web';
import type {SecureStore} from './types';

/** Stands for the store of secrets, for development only: a browser has no safe place for them. */
export const secureStore: SecureStore = browserStore('secure/');
