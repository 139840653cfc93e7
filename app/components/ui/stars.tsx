/*
 * Draws a rating as two rows of the same stars, the coloured one lying over the other and cut off
 * at the rating. Stars works out where to cut, Row turns that into an SVG.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {Path, Svg} from '#/app/platform/svg';
import {Colors} from '#/app/theme/colors';
import {shapes} from './icon/shapes';

interface StarsProps {
  /** 0 to 5, shown to the nearest half; 0 is no rating yet. */
  rating: number;
  /** Height in points. */
  size?: number;
  color?: string;
}

const GAP = 3;
const STAR = 24;
const WHOLE = 5 * STAR + 4 * GAP;
/** Five stars in one path, since long lists have hundreds of these rows. */
const fiveStars = [0, 1, 2, 3, 4]
  .map(place =>
    shapes.star.line?.replace(/([\d.]+) ([\d.]+)/g, (_, x, y) => `${Number(x) + place * (STAR + GAP)} ${y}`),
  )
  .join('');

interface RowProps {
  size: number;
  color: string;
  /** Cuts it off. */
  width?: number;
  style?: ViewStyle;
}

/**
 * The view box narrows along with the width, so a shorter row loses stars at its end and keeps its
 * scale.
 */
const Row = ({size, color, width = WHOLE, style}: RowProps) => (
  <Svg width={(width / STAR) * size} height={size} viewBox={`0 0 ${width} ${STAR}`} style={style} aria-hidden>
    <Path d={fiveStars} fill={color} stroke={color} strokeWidth={1.75} strokeLinejoin="round" />
  </Svg>
);

export function Stars({rating, size = 12, color = Colors.searchBar}: StarsProps) {
  // 3.7 gives 7 halves, so 3 full stars with their gaps and half a star: 3 * 27 + 12 = 93 units,
  // read out as 3.5 / 5.
  const halves = Math.round(2 * rating);
  const full = Math.floor(halves / 2);
  const width = full * (STAR + GAP) + (halves % 2) * (STAR / 2);
  return (
    <View role="img" aria-label={`${halves / 2} / 5`}>
      <Row size={size} color={Colors.raised} />
      {halves > 0 && <Row size={size} color={color} width={width} style={styles.full} />}
    </View>
  );
}

const styles = StyleSheet.create({full: {position: 'absolute', top: 0, left: 0}});
