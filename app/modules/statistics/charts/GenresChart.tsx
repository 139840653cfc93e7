import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, {Circle} from 'react-native-svg';
import {readablePercent} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, useHasLargeText} from '#/app/theme/typography';
import {genreColors} from '../drawings/colors';
import type {Slice} from '../figures';
import {NoData} from './frame';

const SIZE = 172;
const HOLE = 56;
const RADIUS = (SIZE + HOLE) / 4;
const ROUND = 2 * Math.PI * RADIUS;
/** Between two slices. */
const GAP = 2;

/** A ring of what a member watches, and the names to it. */
export function GenresChart({slices, word}: {slices: readonly Slice[]; word: string}) {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_ANIMATIONS);
  const drawn = useSharedValue(isCalm ? 1 : 0);
  useEffect(() => {
    drawn.set(withTiming(1, {duration: 1500, easing: Easing.inOut(Easing.cubic)}));
  }, [drawn]);
  const nameWidth = useHasLargeText() ? '100%' : '50%';
  if (slices.length === 0) return <NoData />;

  const names = slices.map(
    ({name, share}) => `${name}\u00a0(${readablePercent(Math.round(1000 * share) / 10)})`,
  );
  const starts = slices.map((_, place) => slices.slice(0, place).reduce((sum, {share}) => sum + share, 0));
  return (
    <View accessible role="img" aria-label={`${word}. ${names.join(', ')}`} style={styles.chart}>
      <View aria-hidden style={styles.names}>
        {names.map((name, place) => (
          <View key={name} style={[styles.name, {width: nameWidth}]}>
            <View style={[styles.dot, {backgroundColor: genreColors[place]}]} />
            <TextDetail color={Colors.text} numberOfLines={1} moreStyle={styles.text}>
              {name}
            </TextDetail>
          </View>
        ))}
      </View>
      <Svg width={SIZE} height={SIZE}>
        {slices.map(({name, share}, place) => (
          <Part
            key={name}
            share={share}
            start={starts[place] ?? 0}
            drawn={drawn}
            color={genreColors[place]}
          />
        ))}
      </Svg>
    </View>
  );
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface PartProps extends Pick<Slice, 'share'> {
  start: number;
  /** How much of the ring is there, from 0 to 1. */
  drawn: SharedValue<number>;
  color?: string;
}

function Part({share, start, drawn, color}: PartProps) {
  const length = Math.max(0.5, share * ROUND - GAP);
  const props = useAnimatedProps(() => ({
    strokeDashoffset: length - Math.min(length, Math.max(0, (drawn.get() - start) * ROUND)),
  }));
  return (
    <AnimatedCircle
      cx={SIZE / 2}
      cy={SIZE / 2}
      r={RADIUS}
      fill="none"
      stroke={color}
      strokeWidth={(SIZE - HOLE) / 2}
      strokeDasharray={`${length} ${2 * ROUND}`}
      transform={`rotate(${360 * start - 90} ${SIZE / 2} ${SIZE / 2})`}
      animatedProps={props}
    />
  );
}

const styles = StyleSheet.create({
  chart: {width: '100%', alignItems: 'center', gap: MARGIN},
  names: {flexDirection: 'row', flexWrap: 'wrap', width: '100%', rowGap: 4},
  name: {flexDirection: 'row', alignItems: 'center', gap: MARGIN / 2},
  dot: {width: 8, height: 8, borderRadius: Corners.round},
  text: {flexShrink: 1},
});
