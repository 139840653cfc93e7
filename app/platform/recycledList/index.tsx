import {FlashList} from '@shopify/flash-list';
import type {ComponentType} from 'react';
import type {FlatList} from 'react-native';

const List = FlashList as unknown as ComponentType<Record<string, unknown>>;
/** New rows at the top show at once; by default the list would scroll to keep its place. */
const stay = {disabled: true};

export const RecycledList = ((props: Record<string, unknown>) => (
  <List maintainVisibleContentPosition={stay} {...props} />
)) as unknown as typeof FlatList;
