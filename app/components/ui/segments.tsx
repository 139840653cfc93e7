import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';
import {OpacityTouchable} from './touchable';

interface SegmentsProps {
  titles: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
}

/** Tabs between a few lists. */
export const Segments = ({titles, selected, onSelect}: SegmentsProps) => (
  <View role="tablist" style={styles.frame}>
    {titles.map((title, index) => {
      const isSelected = index === selected;
      return (
        <OpacityTouchable
          key={title}
          accessibilityRole="tab"
          aria-selected={isSelected}
          label={title}
          hitSlop={{top: 9, bottom: 9}}
          onPress={() => !isSelected && onSelect(index)}
          style={[styles.segment, isSelected && styles.selected]}
        >
          <TextLabel color={isSelected ? Colors.text : Colors.greyText}>{title}</TextLabel>
        </OpacityTouchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  frame: {flexDirection: 'row', padding: 2, borderRadius: Corners.medium, backgroundColor: Colors.darkGrey},
  segment: {flex: 1, alignItems: 'center', paddingVertical: 5, borderRadius: Corners.medium - 2},
  selected: {backgroundColor: Colors.darkNavBar},
});
