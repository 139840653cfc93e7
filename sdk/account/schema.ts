import {type Fields, needed, number, record, text} from '../core/schema';
import type {SignedIn} from './types';

/** The answer itself. Without either, nobody is signed in. */
export const signedIn: Fields<SignedIn> = {
  token: needed(text()),
  user: needed(record<SignedIn['user']>({id: needed(number()), login: text('')})()),
};
