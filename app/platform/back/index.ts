/*
 * Wraps `BackHandler` so that the newest listener takes each press for itself.
 */
import {BackHandler} from 'react-native';
import type {OnBack} from './types';

export const onBack: OnBack = listener => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    // True ends the search: neither older listeners nor the default exit follow.
    return true;
  });
  return () => subscription.remove();
};
