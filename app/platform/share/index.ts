import {Share} from 'react-native';
import {platformKind} from '../kind';
import type {ShareLink} from './types';

/** Opens the system's share sheet for an address. Android's takes text alone. */
export const shareLink: ShareLink = async address => {
  await Share.share(platformKind === 'ios' ? {url: address} : {message: address}).catch(() => undefined);
};
