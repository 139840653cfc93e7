import NetInfo, {type NetInfoState} from '@react-native-community/netinfo';
import type {Network, NetworkState} from './types';

export type * from './types';

// It would ask Google every minute whether the internet is there. Not every network leads to Google, and the service's
// own answers tell it as well.
NetInfo.configure({reachabilityShouldRun: () => false});

const read = ({type, isConnected, isInternetReachable, details}: NetInfoState): NetworkState => ({
  type,
  isConnected,
  isInternetReachable,
  ipAddress: details && 'ipAddress' in details ? (details.ipAddress as string | null) : null,
});

export const network: Network = {
  read: async () => read(await NetInfo.fetch()),
  subscribe: listener => NetInfo.addEventListener(state => listener(read(state))),
};
