import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {Colors} from '#/app/theme/colors';

interface NoteStarsProps {
  /** What shows at first. */
  note?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** From 1 to 5. If it resolves with `false`, the stars show what they did before. */
  onPress: (note: number) => unknown;
}

/** Five stars to give. */
export function NoteStars({note: first = 0, color = Colors.navBar, style, onPress}: NoteStarsProps) {
  const [note, setNote] = useState(first);
  async function give(next: number) {
    HapticsHelper.runHapticImpact();
    setNote(next);
    if ((await onPress(next)) === false) setNote(held => (held === next ? note : held));
  }
  return (
    <View role="radiogroup" style={[styles.stars, style]}>
      {[1, 2, 3, 4, 5].map(star => (
        <OpacityTouchable
          key={star}
          accessibilityRole="radio"
          aria-checked={star === note}
          label={`${star} / 5`}
          hitSlop={{top: 8, bottom: 8}}
          onPress={() => void give(star)}
          style={styles.star}
        >
          <Icon name="star" size={28} color={color} isFilled={star <= note} />
        </OpacityTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: {flexDirection: 'row', justifyContent: 'center'},
  star: {paddingHorizontal: 6},
});
