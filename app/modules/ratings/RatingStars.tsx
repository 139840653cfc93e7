import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString, Words} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';

interface RatingStarsProps {
  /** What shows at first. */
  rating?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** From 1 to 5. If it resolves with `false`, the stars show what they did before. */
  onPress: (rating: number) => unknown;
}

/** Five stars to give. */
export function RatingStars({rating: first = 0, color = Colors.navBar, style, onPress}: RatingStarsProps) {
  const [rating, setRating] = useState(first);
  async function give(next: number) {
    HapticsHelper.runHapticSelection();
    setRating(next);
    if ((await onPress(next)) === false) setRating(current => (current === next ? rating : current));
  }
  return (
    <View role="radiogroup" aria-label={getString(Words.rate)} style={[styles.stars, style]}>
      {[1, 2, 3, 4, 5].map(star => (
        <OpacityTouchable
          key={star}
          accessibilityRole="radio"
          aria-checked={star === rating}
          label={`${star} / 5`}
          hitSlop={{top: 8, bottom: 8}}
          onPress={() => void give(star)}
          style={styles.star}
        >
          <Icon name="star" size={28} color={color} isFilled={star <= rating} />
        </OpacityTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: {flexDirection: 'row', justifyContent: 'center'},
  star: {paddingHorizontal: 6},
});
