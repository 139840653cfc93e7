import {type ReactElement, type Ref, useImperativeHandle, useRef} from 'react';
import {FlatList, Keyboard, StyleSheet, View} from 'react-native';
import {useWindow} from '#/app/theme/layout';

/** Of a card, as a part of the sheet's width and of the window's height. */
const SHARE = {width: 0.88, height: 0.72};
const WIDEST = 480;

export function useCardSize() {
  const window = useWindow();
  const room = Math.min(window.width, WIDEST);
  return {room, width: room * SHARE.width, height: window.height * SHARE.height};
}

export interface CardsHandle {
  goTo(index: number): void;
}

interface CardsProps<T> {
  data: readonly T[];
  keyOf: (item: T) => string;
  renderItem: (item: T) => ReactElement;
  /** The member has come to this card. */
  onCard: (index: number) => void;
  ref?: Ref<CardsHandle>;
}

/** Cards to swipe, three of which exist at a time. A finger that moves up or down moves the sheet around them. */
export function Cards<T>({data, keyOf, renderItem, onCard, ref}: CardsProps<T>) {
  const {room, height} = useCardSize();
  const list = useRef<FlatList<T>>(null);
  const current = useRef(0);
  useImperativeHandle(ref, () => ({goTo: index => list.current?.scrollToIndex({index})}));
  function follow(offset: number) {
    const index = Math.round(offset / room);
    if (index === current.current) return;
    current.current = index;
    // It belongs to the card before.
    Keyboard.dismiss();
    onCard(index);
  }
  return (
    <FlatList
      ref={list}
      horizontal
      scrollsToTop={false}
      pagingEnabled
      data={data}
      keyExtractor={keyOf}
      renderItem={({item}) => <View style={[styles.place, {width: room}]}>{renderItem(item)}</View>}
      getItemLayout={(_, index) => ({index, length: room, offset: index * room})}
      initialNumToRender={2}
      maxToRenderPerBatch={1}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={32}
      onScroll={({nativeEvent}) => follow(nativeEvent.contentOffset.x)}
      style={{height}}
    />
  );
}

const styles = StyleSheet.create({place: {alignItems: 'center'}});
