import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import Svg, {Defs, LinearGradient, Path, Stop} from 'react-native-svg';
import {readableNumber} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import {normalize, TextSmall, textRoles} from '#/app/theme/typography';
import type {Bar} from '../figures';
import {CHART, ChartSpinner, NoData, useChartWidth} from './frame';

const WIDEST_BAR = 44;
/** Of a month or a year. */
const WIDEST_NAME = 26;
const ROUND = 4;

interface BarChartProps {
  /** Nothing while they are loading. */
  bars?: readonly Bar[];
  /** What is counted: "watched episodes". */
  word: string;
}

/** A chart with a bar for each month, year or rating. The one that still grows is white. */
export function BarChart({bars, word}: BarChartProps) {
  const width = useChartWidth();
  const window = useWindow();
  // Large type makes other cards higher, and this one with them.
  const [room, setRoom] = useState(CHART);
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_ANIMATIONS);
  if (!bars) return <ChartSpinner />;

  /** The height of one line. Texts are larger on tablets. */
  const line = normalize(textRoles.small.lineHeight, window.width, window.height);
  const lines = Math.max(0, ...bars.map(bar => bar.lines.length));
  // The word and the highest number stand over the bars, the names under them.
  const top = 2.5 * line;
  const height = room - top - (lines + 0.5) * line;
  const most = Math.max(1, ...bars.map(({value}) => value));
  const column = width / Math.max(1, bars.length);
  // Every second name has room for itself and half of those beside it, up to the newest one.
  const isCrowded = column < WIDEST_NAME;
  const isNamed = (place: number) => !isCrowded || (bars.length - 1 - place) % 2 === 0;
  const nameWidth = isCrowded ? 2 * column : column;
  const thick = Math.min(WIDEST_BAR, 0.68 * column);
  const heightOf = ({value}: Bar) => (value / most) * height;
  const draw = (isNow: boolean) =>
    bars
      .map((bar, place) => {
        const isDrawn = bar.value > 0 && (bar.isNow ?? false) === isNow;
        return isDrawn ? barAt((place + 0.5) * column - thick / 2, height, thick, heightOf(bar)) : '';
      })
      .join('');

  return (
    <View
      accessible
      role="img"
      aria-label={`${word}. ${bars.map(({name, value}) => `${name}: ${readableNumber(value)}`).join(', ')}`}
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.height)}
      style={{flexGrow: 1, width}}
    >
      <TextSmall noResize aria-hidden>{`# ${word}`}</TextSmall>
      <Animated.View style={[styles.bars, {top, width, height}, !isCalm && growing]}>
        <Svg width={width} height={height}>
          <Defs>
            <LinearGradient id="bar" gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={height}>
              <Stop offset={0} stopColor={Colors.lightBlue} />
              <Stop offset={1} stopColor={Colors.deepBlue} />
            </LinearGradient>
          </Defs>
          <Path d={draw(false)} fill="url(#bar)" />
          <Path d={draw(true)} fill={Colors.white} />
        </Svg>
      </Animated.View>
      <View style={[styles.ground, {top: top + height}]} />
      {bars.map((bar, place) => (
        <View
          key={bar.name}
          aria-hidden
          style={[
            styles.column,
            {left: place * column, width: column, top: top + height - heightOf(bar) - line - 2},
          ]}
        >
          <Animated.View style={[styles.figure, !isCalm && following]}>
            <TextSmall noResize color={Colors.text} textAlign="center" numberOfLines={1}>
              {readableNumber(bar.value)}
            </TextSmall>
          </Animated.View>
          {isNamed(place) && (
            <View style={[styles.lines, {marginTop: heightOf(bar) + 6, width: nameWidth}]}>
              {bar.lines.map(text => (
                <TextSmall key={text} noResize textAlign="center" numberOfLines={1}>
                  {text}
                </TextSmall>
              ))}
            </View>
          )}
        </View>
      ))}
      {bars.every(({value}) => value === 0) && <NoData />}
    </View>
  );
}

/** With a round top. */
function barAt(x: number, ground: number, width: number, height: number) {
  const round = Math.min(ROUND, height);
  return (
    `M${x} ${ground}v${round - height}a${ROUND} ${round} 0 0 1 ${ROUND} ${-round}h${width - 2 * ROUND}` +
    `a${ROUND} ${round} 0 0 1 ${ROUND} ${round}v${height - round}z`
  );
}

const growing = {
  animationName: css.keyframes({from: {transform: [{scaleY: 0}]}}),
  animationDuration: 700,
  animationDelay: 200,
  animationFillMode: 'backwards',
  animationTimingFunction: 'ease-out',
} as const;

/** The figures come when the bars below them stand. */
const following = {
  animationName: css.keyframes({from: {opacity: 0}}),
  animationDuration: 200,
  animationDelay: 800,
  animationFillMode: 'backwards',
} as const;

const styles = StyleSheet.create({
  bars: {position: 'absolute', left: 0, transformOrigin: 'bottom'},
  ground: {position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: Colors.outline},
  column: {position: 'absolute'},
  // Thousands are wider than a column of the smallest phones.
  figure: {marginHorizontal: -4},
  lines: {alignSelf: 'center', alignItems: 'center'},
});
