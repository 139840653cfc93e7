import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {Colors} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';

const PIECES = Array.from({length: 40}, (_, index) => index);
const COLORS = [Colors.lightBlue, Colors.orange, Colors.lightGreen, Colors.lightRed, Colors.white];

/** Confetti that falls once over everything that lies below. */
export function Confetti() {
  const fall = useSharedValue(0);
  useEffect(() => {
    fall.set(withTiming(1, {duration: 3000, easing: Easing.out(Easing.quad)}));
  }, [fall]);
  return (
    <View aria-hidden style={styles.sky}>
      {PIECES.map(index => (
        <Piece key={index} index={index} fall={fall} />
      ))}
    </View>
  );
}

/** Scatters the pieces, always in the same way. */
const scatter = (index: number, seed: number) => Math.abs(Math.sin(index * seed) * 1000) % 1;

function Piece({index, fall}: {index: number; fall: SharedValue<number>}) {
  const {width, height} = useWindow();
  const left = scatter(index, 12.9) * width;
  const depth = (0.5 + 0.6 * scatter(index, 78.2)) * height;
  const sway = 60 * (scatter(index, 37.7) - 0.5);
  const turns = 360 * (1 + 2 * scatter(index, 4.1));
  const falling = useAnimatedStyle(() => ({
    opacity: Math.min(1, 4 * (1 - fall.get())),
    transform: [
      {translateX: sway * Math.sin(6 * fall.get())},
      {translateY: depth * fall.get()},
      {rotate: `${turns * fall.get()}deg`},
      {rotateX: `${2 * turns * fall.get()}deg`},
    ],
  }));
  const color = COLORS[index % COLORS.length];
  return <Animated.View style={[styles.piece, {left, backgroundColor: color}, falling]} />;
}

const styles = StyleSheet.create({
  sky: {position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none'},
  piece: {position: 'absolute', top: -16, width: 8, height: 14},
});
