import {FlashList} from '@shopify/flash-list';
import type {ComponentType} from 'react';
import type {FlatList} from 'react-native';

const List = FlashList as unknown as ComponentType<Record<string, unknown>>;
/** Titles that come in at the top are to be seen, not to push what is shown out of the way. */
const stay = {disabled: true};

export const RecycledList = ((props: Record<string, unknown>) => (
  <List maintainVisibleContentPosition={stay} {...props} />
)) as unknown as typeof FlatList;
