/*
 * Draws pulsing grey shapes where the poster, texts, logos and tick of a row will be. Its measures
 * come from RowFrame, the same that real rows use, so that little moves when they take over.
 * Screen readers skip the shapes.
 */
import {StyleSheet, View} from 'react-native';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {POSTER_HEIGHT, POSTER_WIDTH, ROW_PADDING, TEXT_GAP, useRowHeight} from './RowFrame';

/** A placeholder for a row that is loading. */
export const RowSkeleton = () => (
  <PulsingView style={[styles.row, {height: useRowHeight()}]} aria-hidden>
    <View style={styles.poster} />
    <View style={styles.lines}>
      <View style={[styles.line, {width: '45%', height: 12}]} />
      <View style={[styles.line, {width: '75%'}]} />
      <View style={[styles.line, {width: '60%'}]} />
      <View style={styles.logos}>
        <View style={styles.logo} />
        <View style={styles.logo} />
      </View>
    </View>
    <View style={styles.tick} />
  </PulsingView>
);

/** Placeholders that fill the window, so that the list begins with the first of them as it will with the first row. */
export function RowSkeletons() {
  const {height} = useWindow();
  // A row is at least 108 + 2 * 10 = 128 high, so dividing by that never gives too few. A window
  // of 800 gives 6.25, rounded up to 7, and the last one is cut off by the edge.
  const count = Math.ceil(height / (POSTER_HEIGHT + 2 * ROW_PADDING));
  return (
    <View>
      {Array.from({length: count}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <RowSkeleton key={index} />
      ))}
    </View>
  );
}

/**
 * The lines are as high as the poster, which lets the automatic margin push the logos down to its
 * lower edge.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: MARGIN, paddingVertical: ROW_PADDING},
  poster: {
    width: POSTER_WIDTH,
    height: POSTER_HEIGHT,
    borderRadius: Corners.medium,
    backgroundColor: Colors.empty,
  },
  lines: {flex: 1, height: POSTER_HEIGHT, marginHorizontal: TEXT_GAP, paddingTop: 4, gap: 11},
  line: {height: 9, borderRadius: Corners.round, backgroundColor: Colors.empty},
  logos: {flexDirection: 'row', gap: 6, marginTop: 'auto'},
  logo: {width: 27, height: 27, borderRadius: Corners.small, backgroundColor: Colors.empty},
  tick: {width: 30, height: 30, borderRadius: Corners.medium, backgroundColor: Colors.empty},
});
