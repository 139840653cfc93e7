import {Share} from 'react-native';
import {platformKind} from '../kind';
import type {ShareLink} from './types';

/** Android's sheet takes text alone. */
export const shareLink: ShareLink = async address => {
  await Share.share(platformKind === 'ios' ? {url: address} : {message: address}).catch(() => undefined);
};
