import {lines} from '../fakePhone';
import type {Network, NetworkState} from './types';

export type * from './types';

let isOnline = globalThis.navigator?.onLine ?? true;

const read = (): NetworkState => ({
  type: isOnline ? 'wifi' : 'none',
  isConnected: isOnline,
  isInternetReachable: isOnline,
  ipAddress: null,
});

lines.isOnline.hear(next => {
  isOnline = next;
});
globalThis.window?.addEventListener?.('online', () => lines.isOnline.say(true));
globalThis.window?.addEventListener?.('offline', () => lines.isOnline.say(false));

export const network: Network = {
  read: async () => read(),
  subscribe(listener) {
    listener(read());
    return lines.isOnline.hear(() => listener(read()));
  },
};
