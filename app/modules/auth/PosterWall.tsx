import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {ThumborImage} from '#/app/components/ui/picture';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useSelector} from '#/app/store';
import {useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';

const GAP = 6;
/** The number of rows after which a column repeats. */
const ROWS = 5;
/** Slow enough to be noticed only by who looks. */
const MS_PER_POINT = 250;
/** Takes seven hours. */
const FAR = 100_000;

interface PosterWallProps {
  /** Without movement, behind forms. */
  isStill?: boolean;
}

/** A wall of the service's posters that scrolls without an end. */
export function PosterWall({isStill = false}: PosterWallProps) {
  const posters = useSelector(state => state.incentive.posters);
  const {width, height, orientation, isWide} = useWindow();
  const columns = !isWide ? 4 : orientation === 'PORTRAIT' ? 5 : 8;
  const posterWidth = (width - (columns - 1) * GAP) / columns;
  const poster = {width: posterWidth, height: 1.5 * posterWidth};
  const row = poster.height + GAP;
  const rising = useRise(ROWS * row, isStill);
  if (posters.length === 0) return null;

  const shown = ROWS + Math.ceil(height / row) + 1;
  return (
    <View style={styles.window} aria-hidden>
      <Animated.View style={[styles.wall, rising]}>
        {Array.from({length: columns}, (_, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a place on the wall
          <View key={column} style={[styles.column, column % 2 === 1 && {marginTop: -row / 2}]}>
            {Array.from({length: shown}, (_, place) => (
              <ThumborImage
                // biome-ignore lint/suspicious/noArrayIndexKey: a place on the wall
                key={place}
                source={posters[(column * ROWS + (place % ROWS)) % posters.length]}
                noPreview
                style={styles.poster}
                {...poster}
              />
            ))}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/** Scrolls the wall while it is visible and animations are on. */
function useRise(round: number, isStill: boolean) {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_ANIMATIONS);
  const isSeen = useIsFocused();
  const risen = useSharedValue(0);
  useEffect(() => {
    if (isStill || isCalm || !isSeen || !DeviceConfig.isNormalBuild()) return;
    // Continues where it stopped.
    risen.set(withTiming(risen.get() + FAR, {duration: FAR * MS_PER_POINT, easing: Easing.linear}));
    return () => cancelAnimation(risen);
  }, [risen, isStill, isCalm, isSeen]);
  return useAnimatedStyle(() => ({transform: [{translateY: -(risen.get() % round)}]}));
}

const styles = StyleSheet.create({
  window: {position: 'absolute', inset: 0, overflow: 'hidden'},
  wall: {flexDirection: 'row', gap: GAP},
  column: {gap: GAP},
  poster: {borderRadius: Corners.medium},
});
