import {StyleSheet} from 'react-native';
import {Path, Svg} from '#/app/platform/svg';

const light = '#59abee';
const star = '#ffffff';

const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}q0 ${r} ${r} ${r}q${-r} 0 ${-r} ${r}q0 ${-r} ${-r} ${-r}q${r} 0 ${r} ${-r}z`;

/** Beams of light behind the results. */
export const Stage = () => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 390 844"
    preserveAspectRatio="xMidYMid slice"
    style={styles.stage}
    aria-hidden
  >
    <Path
      d="M195 -60L-160 700h170zM195 -60L60 844h120zM195 -60L240 844h130zM195 -60L400 700h180z"
      fill={light}
      fillOpacity={0.07}
    />
    <Path d="M-60 620a255 70 0 0 1 510 0v224H-60z" fill={light} fillOpacity={0.1} />
    <Path
      d={[
        [40, 250, 9],
        [350, 300, 7],
        [88, 640, 6],
        [318, 668, 10],
        [196, 700, 5],
        [22, 470, 6],
        [372, 520, 6],
      ]
        .map(([x = 0, y = 0, r = 0]) => sparkle(x, y, r))
        .join('')}
      fill={star}
      fillOpacity={0.35}
    />
  </Svg>
);

const styles = StyleSheet.create({stage: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
