import {StyleSheet, View} from 'react-native';
import {List, type ListProps} from './list';
import {type ParallaxProps, useParallax} from './parallax';

type RowsProps<T> = Pick<ListProps<T>, 'data' | 'renderItem' | 'keyOf' | 'hasFields' | 'ref'> & ParallaxProps;

/** A `ParallaxHeaderList` for a page that goes on for long: its rows render as they come near the window. */
export function ParallaxRows<T>({data, renderItem, keyOf, ref, ...props}: RowsProps<T>) {
  const {onScroll, top, bar} = useParallax(props);
  return (
    <View style={styles.page}>
      {props.backdrop}
      {bar}
      <List
        ref={ref}
        data={data}
        renderItem={renderItem}
        keyOf={keyOf}
        hasFields={props.hasFields}
        onScroll={onScroll}
        onDragEnd={props.onDragEnd}
        header={
          <>
            {top}
            {props.intro}
          </>
        }
        footer={props.footer}
        testID={props.testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
