import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString, Words} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useEdges} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';

interface NextButtonProps {
  /** It grows and shrinks. */
  isShown: boolean;
  /** Where one may go on without, its colour tells that something is picked. */
  hasPicks?: boolean;
  onPress: () => void;
  testID?: string;
}

const SIZE = 56;
const DURATION = 320;
/** The room that a list keeps free below its last row for the button. */
export const NextButtonRoom = () => (
  <View style={{height: SIZE + MARGIN + useEdges().bottom, pointerEvents: 'none'}} />
);

/** The button that leads to the next page of the onboarding. It floats over the page. */
export function NextButton({isShown, hasPicks = true, onPress, testID}: NextButtonProps) {
  const {bottom} = useEdges();
  const [isDrawn, setIsDrawn] = useState(isShown);
  if (isShown && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setIsDrawn(false), DURATION);
    return () => clearTimeout(timer);
  }, [isShown]);
  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.place, {bottom: MARGIN + bottom}, isShown ? growing : shrinking]}>
      <OpacityTouchable
        label={getString(Words.next)}
        onPress={onPress}
        testID={testID}
        style={[styles.button, !hasPicks && styles.empty]}
      >
        <Icon name="arrowRight" color={Colors.ink} />
      </OpacityTouchable>
    </Animated.View>
  );
}

const scaledBy = (scale: number) => ({transform: [{scale}]});
const growing = {
  animationName: css.keyframes({from: scaledBy(0), '50%': scaledBy(1.15), to: scaledBy(1)}),
  animationDuration: DURATION,
} as const;
const shrinking = {
  animationName: css.keyframes({from: scaledBy(1), to: scaledBy(0)}),
  animationDuration: DURATION,
  animationFillMode: 'forwards',
} as const;

const styles = StyleSheet.create({
  place: {position: 'absolute', right: MARGIN},
  button: {
    ...floating,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.orange,
  },
  empty: {backgroundColor: Colors.navBar},
});
