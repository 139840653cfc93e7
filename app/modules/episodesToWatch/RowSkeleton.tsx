import {StyleSheet, View} from 'react-native';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {POSTER_HEIGHT, POSTER_WIDTH, ROW_PADDING, TEXT_GAP} from './RowFrame';

/** A placeholder for a row that is loading. */
export const RowSkeleton = () => (
  <PulsingView style={styles.row} aria-hidden>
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
  </PulsingView>
);

export const RowSkeletons = () => (
  <View>
    {[0, 1, 2, 3, 4, 5].map(place => (
      <RowSkeleton key={place} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: MARGIN, paddingVertical: ROW_PADDING},
  poster: {
    width: POSTER_WIDTH,
    height: POSTER_HEIGHT,
    borderRadius: Corners.medium,
    backgroundColor: Colors.empty,
  },
  lines: {flex: 1, marginLeft: TEXT_GAP, paddingTop: 4, gap: 11},
  line: {height: 9, borderRadius: Corners.round, backgroundColor: Colors.empty},
  logos: {flexDirection: 'row', gap: 6, marginTop: 'auto'},
  logo: {width: 27, height: 27, borderRadius: Corners.small, backgroundColor: Colors.empty},
});
