import {FlatList, type FlatListProps} from 'react-native';

/**
 * In a browser, recycled rows are four times slower than new ones. So this one draws few rows at a time and keeps few.
 */
export const RecycledList = ((props: FlatListProps<unknown>) => (
  <FlatList key={props.numColumns} {...props} maxToRenderPerBatch={5} windowSize={9} />
)) as unknown as typeof FlatList;
