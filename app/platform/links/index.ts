import {openBrowserAsync} from 'expo-web-browser';
import {Linking} from 'react-native';
import type {Links} from './types';

export type * from './types';

export const links: Links = {
  launch: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
  open: async link => void (await Linking.openURL(link)),
  canOpen: link => Linking.canOpenURL(link),
  openSettings: () => Linking.openSettings(),
  openInside: async address => void (await openBrowserAsync(address)),
};
