import {createMMKV} from 'react-native-mmkv';
import {evenIfFull} from './evenIfFull';

const mmkv = createMMKV();

export const keyValue = evenIfFull({
  get: key => mmkv.getString(key) ?? null,
  set: (key, value) => mmkv.set(key, value),
  remove: key => void mmkv.remove(key),
  keys: () => mmkv.getAllKeys(),
  clear: () => mmkv.clearAll(),
});
