import {FlatList, type FlatListProps} from 'react-native';

/**
 * Workaround until FlashList is fast in browsers, where recycled rows take four times as long as new ones. This one
 * draws few rows at a time and keeps few.
 */
export const RecycledList = ((props: FlatListProps<unknown>) => (
  <FlatList key={props.numColumns} {...props} maxToRenderPerBatch={5} windowSize={9} />
)) as unknown as typeof FlatList;
