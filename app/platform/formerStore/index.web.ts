import {browserStore} from '../keyValue/index.web';
import type {FormerStore} from './types';

const store = browserStore('former/');

/** Stands for a phone's former storage, which tests fill. */
export const formerStore: FormerStore = {
  keys: async () => store.keys(),
  get: async key => store.get(key),
  remove: async key => store.remove(key),
};
