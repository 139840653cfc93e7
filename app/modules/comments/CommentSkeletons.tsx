import {StyleSheet, View} from 'react-native';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';

const widths = ['92%', '70%', '84%', '58%', '88%', '76%'] as const;

/** Placeholders in the shape of the comments to come. */
export const CommentSkeletons = () => (
  <PulsingView aria-hidden style={styles.list}>
    {widths.map(width => (
      <View key={width} style={styles.comment}>
        <View style={styles.avatar} />
        <View style={styles.lines}>
          <View style={[styles.line, {width}]} />
          <View style={[styles.line, styles.actions]} />
        </View>
      </View>
    ))}
  </PulsingView>
);

const empty = {borderRadius: Corners.small, backgroundColor: Colors.empty};

const styles = StyleSheet.create({
  list: {gap: 24},
  comment: {flexDirection: 'row', gap: 10},
  avatar: {...empty, width: 32, height: 32, borderRadius: Corners.round},
  lines: {flex: 1, gap: 12, paddingTop: 4},
  line: {...empty, height: 10},
  actions: {width: 120, height: 8},
});
