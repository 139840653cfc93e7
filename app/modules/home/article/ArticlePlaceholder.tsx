import {StyleSheet, View} from 'react-native';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';

/** In parts of the width: a title, and two paragraphs. */
const lines = [[0.6], [1, 0.75, 0.85, 1, 0.9, 1, 0.4], [0.85, 1, 0.9, 1, 0.6]];

/** Stands for an article that is loading. */
export const ArticlePlaceholder = () => (
  <PulsingView style={styles.article} aria-hidden>
    {lines.map(paragraph => (
      <View key={paragraph.length} style={styles.paragraph}>
        {paragraph.map((width, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
          <View key={index} style={[styles.line, {width: `${100 * width}%`}]} />
        ))}
      </View>
    ))}
  </PulsingView>
);

const styles = StyleSheet.create({
  article: {...readableColumn, padding: MARGIN, gap: 2 * MARGIN},
  paragraph: {gap: MARGIN},
  line: {height: 8, borderRadius: Corners.round, backgroundColor: Colors.empty},
});
