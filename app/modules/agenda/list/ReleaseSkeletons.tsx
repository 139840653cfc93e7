/*
 * Draws six pulsing placeholder rows, hidden from screen readers, with a day, a poster and two
 * lines of text each. The widths double as keys, so they must differ; a width of 60 gives lines of
 * 45% and 60%.
 */
import {StyleSheet, View} from 'react-native';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';

/** Placeholders in the shape of the releases to come. */
export const ReleaseSkeletons = () => (
  <PulsingView aria-hidden>
    {[60, 45, 70, 50, 65, 40].map(width => (
      <View key={width} style={styles.row}>
        <View style={styles.day} />
        <View style={styles.poster} />
        <View style={styles.lines}>
          <View style={[styles.line, {width: `${width - 15}%`}]} />
          <View style={[styles.line, {width: `${width}%`}]} />
        </View>
      </View>
    ))}
  </PulsingView>
);

/**
 * Spread first into each shape, which then adds its own size.
 */
const empty = {borderRadius: Corners.small, backgroundColor: Colors.empty};

/**
 * Day, poster and gap repeat the sizes in `ReleaseRow` as plain numbers, so a change there has to
 * be made here too.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12, paddingHorizontal: MARGIN, paddingTop: MARGIN},
  day: {...empty, width: 34, height: 30},
  poster: {...empty, width: 30, height: 45},
  lines: {flex: 1, justifyContent: 'center', gap: 9},
  line: {...empty, height: 9},
});
