import {type ReactElement, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {MARGIN, useWindow} from '#/app/theme/layout';

interface CardLineProps<T> {
  data: readonly T[];
  renderItem: (item: T, index: number) => ReactElement;
  /** Of a card, without the gap. */
  width: number;
  /** Nothing to swipe to. */
  isStill?: boolean;
}

/** Cards side by side. Most are never swiped through, so those beyond the window come with the first swipe. */
export function CardLine<T>({data, renderItem, width, isStill = false}: CardLineProps<T>) {
  const [isSwiped, setIsSwiped] = useState(false);
  const step = width + MARGIN;
  const inSight = Math.ceil(useWindow().width / step);
  return (
    <ScrollView
      horizontal
      scrollEnabled={!isStill}
      showsHorizontalScrollIndicator={false}
      // On iOS, a tap on the status bar is for the home's own list.
      scrollsToTop={false}
      onScroll={isSwiped ? undefined : () => setIsSwiped(true)}
      scrollEventThrottle={16}
      style={styles.line}
      contentContainerStyle={[styles.cards, {minWidth: data.length * step + MARGIN}]}
    >
      {(isSwiped ? data : data.slice(0, inSight)).map(renderItem)}
    </ScrollView>
  );
}

/** The styles of the line, also for what stands there while the cards load. */
export const styles = StyleSheet.create({
  // Badges stand out over their posters.
  line: {marginTop: -MARGIN / 2},
  cards: {
    flexDirection: 'row',
    gap: MARGIN,
    paddingTop: MARGIN / 2,
    paddingHorizontal: MARGIN,
  },
});
