/*
 * Draws pulsing grey blocks that stand in for events while these load. The number of blocks is the
 * caller's choice: the feed takes the default of five for its first load and one below the last
 * row for a further page. They are hidden from screen readers, as they tell nothing.
 */
import {StyleSheet, View} from 'react-native';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';

/** Placeholders in the shape of the events to come. */
export const EventSkeletons = ({count = 5}: {count?: number}) => (
  <PulsingView aria-hidden style={styles.list}>
    {Array.from({length: count}, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all are alike
      <View key={index} style={styles.event}>
        <View style={styles.header}>
          <View style={styles.avatar} />
          <View style={styles.lines}>
            <View style={[styles.line, {width: 197}]} />
            <View style={[styles.line, {width: 61}]} />
          </View>
        </View>
        <View style={styles.card} />
        <View style={[styles.line, {width: 188}]} />
        <View style={[styles.line, {width: 128}]} />
      </View>
    ))}
  </PulsingView>
);

/**
 * Spread first into the avatar, line and card styles, so that a later key wins: the avatar becomes
 * round and the card gets medium corners, while a line keeps the small ones.
 */
const empty = {borderRadius: Corners.small, backgroundColor: Colors.empty};

const styles = StyleSheet.create({
  list: {gap: MARGIN},
  event: {gap: 12, padding: MARGIN, backgroundColor: Colors.darkGrey},
  header: {flexDirection: 'row', gap: 12},
  avatar: {...empty, width: 36, height: 36, borderRadius: Corners.round},
  lines: {gap: 8, justifyContent: 'center'},
  line: {...empty, height: 8},
  card: {...empty, height: 80, borderRadius: Corners.medium},
});
