import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {useOnAction} from '#/app/store/onAction';
import type {ListHandle} from './list';

/** A press on the open tab leads back to the top of the list or page with this ref. */
export function useTopOnTabPress<Handle extends Pick<ListHandle, 'scrollToTop'> = ListHandle>() {
  const list = useRef<Handle>(null);
  const navigation = useNavigation();
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab === router.currentTab && navigation.isFocused()) list.current?.scrollToTop();
  });
  return list;
}
