import NetInfo, {type NetInfoState} from '@react-native-community/netinfo';
import type {Network, NetworkState} from './types';

export type * from './types';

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
