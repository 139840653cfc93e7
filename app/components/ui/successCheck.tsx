/*
 * Draws a ring and a tick by moving the dash offset of each stroke from its full length, where
 * nothing shows, to 0, where all of it does. Both animations start on mounting and run on shared
 * values, so drawing needs no further render.
 */
import {useEffect} from 'react';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, {Circle, Path} from 'react-native-svg';
import {Colors} from '#/app/theme/colors';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const AnimatedPath = Animated.createAnimatedComponent(Path);

const ROUND = 2 * Math.PI * 20;
/**
 * Just above the length of the path below, about 8.9 + 17.9 = 26.8 units. A shorter dash would
 * leave a part of the tick undrawn.
 */
const TICK = 27;

/** A sign of success that draws itself once: a ring, then a tick in it. */
export function SuccessCheck({size, color = Colors.text}: {size: number; color?: string}) {
  const ring = useSharedValue(ROUND);
  const tick = useSharedValue(TICK);
  useEffect(() => {
    ring.set(withDelay(100, withTiming(0, {duration: 350, easing: Easing.out(Easing.cubic)})));
    // Begins while the ring is still closing: that ends at 450 ms, the tick at 600 ms.
    tick.set(withDelay(350, withTiming(0, {duration: 250, easing: Easing.out(Easing.cubic)})));
  }, [ring, tick]);
  const ringProps = useAnimatedProps(() => ({strokeDashoffset: ring.get()}));
  // Otherwise the round ends would show as a dot at first.
  const tickProps = useAnimatedProps(() => ({
    strokeDashoffset: tick.get(),
    strokeOpacity: tick.get() < TICK ? 1 : 0,
  }));
  const pen = {
    stroke: color,
    strokeWidth: 3.5,
    fill: 'none',
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 48 48" aria-hidden>
      <AnimatedCircle
        {...pen}
        cx={24}
        cy={24}
        r={20}
        strokeDasharray={ROUND}
        transform="rotate(-90 24 24)"
        animatedProps={ringProps}
      />
      <AnimatedPath {...pen} d="M15 24.8l6.3 6.3L33.5 18" strokeDasharray={TICK} animatedProps={tickProps} />
    </Svg>
  );
}
