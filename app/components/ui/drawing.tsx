import {View} from 'react-native';
import {Path, Svg} from '#/app/platform/svg';
import {Colors} from '#/app/theme/colors';

interface Shape {
  width: number;
  height: number;
  /** Filled, with an outline. */
  body: string;
  line: string;
  /** What lies around, in grey. */
  around?: string;
}

const eye = (x: number, y: number) => `M${x} ${y - 1}v2.5`;
const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}c${r / 5} ${0.8 * r} ${r / 5} ${0.8 * r} ${r} ${r}c${-0.8 * r} ${r / 5} ${-0.8 * r} ${r / 5} ${-r} ${r}` +
  `c${-r / 5} ${-0.8 * r} ${-r / 5} ${-0.8 * r} ${-r} ${-r}c${0.8 * r} ${-r / 5} ${0.8 * r} ${-r / 5} ${r} ${-r}z`;

const tv =
  'M40 20h40a10 10 0 0 1 10 10v24a10 10 0 0 1 -10 10h-40a10 10 0 0 1 -10 -10v-24a10 10 0 0 1 10 -10z';
const aerialAndFeet = 'M49 8l11 12 11-12M44 64l-4 8M76 64l4 8';
const eyes = eye(51, 37) + eye(69, 37);
const tub = 'M19 40h42l-5 40a5 5 0 0 1 -5 4h-22a5 5 0 0 1 -5 -4z';
const tubEyes = eye(33, 55) + eye(47, 55);
const bellShape =
  'M40 14a22 22 0 0 0-22 22c0 13-3 20-7 25-2 2-1 5 2 5h54c3 0 4-3 2-5-4-5-7-12-7-25a22 22 0 0 0-22-22z';
const knobAndClapper = 'M40 14v-6M32 75a9 9 0 0 0 16 0';
const bellEyes = eye(32, 38) + eye(48, 38);
const popcorn = 'M19 40a8 8 0 0 1 3-14a9 9 0 0 1 13-8a10 10 0 0 1 16 3a8 8 0 0 1 9 8a7 7 0 0 1 1 11z';

/** Drawings in the hand of the icons, for pages that have nothing else to show. */
export const drawings = {
  /** All shows are watched. */
  happyShows: {
    width: 120,
    height: 80,
    body: tv,
    line: `${aerialAndFeet + eyes}M51 47a10 10 0 0 0 18 0`,
    around: sparkle(14, 30, 7) + sparkle(104, 18, 5) + sparkle(108, 52, 7),
  },
  /** There is nothing to watch yet. */
  sadShows: {
    width: 120,
    height: 80,
    body: tv,
    line: `${aerialAndFeet + eyes}M53 52a9 9 0 0 1 14 0`,
    around: 'M8 72h22M90 72h22',
  },
  happyMovies: {
    width: 80,
    height: 90,
    body: popcorn + tub,
    line: `${tubEyes}M33 64a8 8 0 0 0 14 0`,
    around: sparkle(8, 18, 5) + sparkle(72, 12, 6),
  },
  sadMovies: {
    width: 80,
    height: 90,
    body: tub,
    line: `${tubEyes}M35 69a7 7 0 0 1 10 0`,
    around:
      'M2 84h14M64 84h14M35 28a5 5 0 0 1 -2-9a5 5 0 0 1 8-4a5 5 0 0 1 7 6a4.5 4.5 0 0 1 -4 7a6 6 0 0 1 -9 0z',
  },
  /** All notifications are put away. */
  happyBell: {
    width: 80,
    height: 90,
    body: bellShape,
    line: `${knobAndClapper + bellEyes}M33 47a8 8 0 0 0 14 0`,
    around: sparkle(8, 26, 6) + sparkle(72, 18, 5),
  },
  /** There has never been one. */
  sadBell: {
    width: 80,
    height: 90,
    body: bellShape,
    line: `${knobAndClapper + bellEyes}M35 52a7 7 0 0 1 10 0`,
    around: 'M2 84h18M60 84h18',
  },
  /** Something went wrong. */
  failed: {
    width: 120,
    height: 80,
    body: tv,
    line: `${aerialAndFeet}M48 34l6 6M54 34l-6 6M66 34l6 6M72 34l-6 6M50 51l5-3 5 3 5-3 5 3`,
    around: 'M14 34l8 4M12 48h9M106 34l-8 4M108 48h-9',
  },
} satisfies Record<string, Shape>;

export type DrawingName = keyof typeof drawings;

export function Drawing({name}: {name: DrawingName}) {
  const {width, height, body, line, around}: Shape = drawings[name];
  const pen = {strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round'} as const;
  return (
    <View aria-hidden>
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
        {around && <Path d={around} fill="none" stroke={Colors.outline} {...pen} strokeWidth={2} />}
        <Path d={body} fill={Colors.darkGrey} stroke={Colors.lightText} {...pen} />
        <Path d={line} fill="none" stroke={Colors.lightText} {...pen} />
      </Svg>
    </View>
  );
}
