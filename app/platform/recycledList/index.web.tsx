import {FlatList, type FlatListProps} from 'react-native';

/**
 * In a browser, rows that are used again are four times slower to draw than new ones. It draws a few at a time, and keeps
 * no more of them than a member can reach at once.
 */
export const RecycledList = ((props: FlatListProps<unknown>) => (
  <FlatList {...props} maxToRenderPerBatch={5} windowSize={9} />
)) as unknown as typeof FlatList;
