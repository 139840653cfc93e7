import AsyncStorage from '@react-native-async-storage/async-storage';
import type {FormerStore} from './types';

export const formerStore: FormerStore = {
  keys: () => AsyncStorage.getAllKeys(),
  get: key => AsyncStorage.getItem(key),
  remove: key => AsyncStorage.removeItem(key),
};
