import {type Fields, needed, number, record, text} from '../core/schema';
import type {SignedIn} from './types';

/** The fields of who has signed in, which are the answer itself. Without either, nobody is. */
export const signedIn: Fields<SignedIn> = {
  token: needed(text()),
  user: needed(record<SignedIn['user']>({id: needed(number()), login: text('')})()),
};
