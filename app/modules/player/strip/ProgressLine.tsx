/*
 * Chooses what lies on the strip's upper edge. A podcast whose sound has come gets the line to
 * seek with; everything else gets a plain bar, with a fast sweep while loading, a slower one while
 * the radio plays, and none while it is paused. No sweep is mounted while the strip is away.
 */
import {StyleSheet, View} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {Colors} from '#/app/theme/colors';
import {usePlayback} from '../player';
import {SeekLine} from './SeekLine';

interface ProgressLineProps {
  isLive: boolean;
  isShown: boolean;
}

/** How far the track is, along the strip's upper edge. */
export function ProgressLine({isLive, isShown}: ProgressLineProps) {
  const isPlaying = usePlayback(({playing}) => playing);
  const isLoading = usePlayback(({loading}) => loading);
  if (!isLive && !isLoading) return <SeekLine />;
  return (
    <View style={styles.line}>
      {isShown && isLoading && <Animated.View style={[styles.sweep, sweepIn(1710)]} />}
      {isShown && !isLoading && isPlaying && <Animated.View style={[styles.sweep, sweepIn(3710)]} />}
    </View>
  );
}

/**
 * Percentages refer to the sweep's own width, which is the line's. It starts just outside on the
 * left and ends just outside on the right, and the line's `overflow` hides it there, so the
 * restart isn't seen.
 */
const sweeping = css.keyframes({
  from: {transform: [{translateX: '-100%'}]},
  to: {transform: [{translateX: '100%'}]},
});
/** From one side to the other, again and again. */
const sweepIn = (duration: number) =>
  DeviceConfig.isNormalBuild() &&
  ({
    animationName: sweeping,
    animationDuration: duration,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as const);

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 3,
    overflow: 'hidden',
    backgroundColor: Colors.empty,
  },
  sweep: {height: 3, backgroundColor: Colors.navBar},
});
