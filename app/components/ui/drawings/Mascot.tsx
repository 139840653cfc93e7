import {NavigationContext} from '@react-navigation/native';
import {type ReactNode, use, useSyncExternalStore} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {css, useReducedMotion} from 'react-native-reanimated';
import {Path, Svg} from '#/app/platform/svg';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useSelector} from '#/app/store';

const blue = '#3b8dd0';
const shade = '#2a6fab';
const shine = '#8cc6f2';
const face = '#d8efff';
const ink = '#123a5e';
const white = '#ffffff';
const black = '#000000';

/**
 * How long the mascot moves, in milliseconds: one hop with a wave, and a rest. It was drawn at 30 pictures a second.
 */
export const MASCOT_RUN = 3500;
const FRAMES = 105;

type Pose = Pick<ViewStyle, 'opacity' | 'transform'>;

/** Declared instead of driven, so that no JavaScript runs while it moves. */
const move = (...poses: [frame: number, pose: Pose][]) =>
  ({
    animationName: css.keyframes(
      Object.fromEntries(poses.map(([frame, pose]) => [`${(100 * frame) / FRAMES}%`, pose])),
    ),
    animationDuration: MASCOT_RUN,
    animationTimingFunction: 'ease-in-out',
  }) as const;
const turned = (angle: number): Pose => ({transform: [{rotate: `${angle}deg`}]});
const scaled = (scale: number): Pose => ({transform: [{scale}]});

const moves = {
  hop: move(
    [30, {transform: [{translateY: '0%'}]}],
    [65, {transform: [{translateY: '-7.2%'}]}],
    [99, {transform: [{translateY: '0%'}]}],
  ),
  sway: move([31, turned(0)], [50, turned(4)], [74, turned(-4)], [93, turned(0)]),
  rightArm: move([30, turned(0)], [60, turned(14)], [90, turned(0)]),
  leftArm: move([30, turned(0)], [60, turned(-16)], [90, turned(0)]),
  mouth: move(
    [50, scaled(1)],
    [57, scaled(0.81)],
    [62, scaled(1)],
    [74, scaled(1)],
    [81, scaled(0.81)],
    [86, scaled(1)],
  ),
  eyes: move(
    [60, {transform: [{scaleY: 1}]}],
    [66, {transform: [{scaleY: 0.2}]}],
    [71, {transform: [{scaleY: 1}]}],
  ),
  shadow: move(
    [30, {opacity: 0.3, transform: [{scaleX: 1}]}],
    [60, {opacity: 0.15, transform: [{scaleX: 1.4}]}],
    [90, {opacity: 0.3, transform: [{scaleX: 1}]}],
  ),
};

interface MascotProps {
  size: number;
  /** How often it moves before it rests. */
  runs?: number | 'infinite';
}

/** The app's only character. It rests where nobody looks, and where the phone or the member wants less motion. */
export function Mascot({size, runs = 'infinite'}: MascotProps) {
  const isStill = useIsStill();
  const part = (name: keyof typeof moves, origin: string, children: ReactNode) => (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        {transformOrigin: origin},
        !isStill && {...moves[name], animationIterationCount: runs},
      ]}
    >
      {children}
    </Animated.View>
  );
  return (
    <View aria-hidden pointerEvents="none" style={{width: size, height: size}}>
      {part('shadow', '50% 90%', <Shapes of={[[oval(100, 181, 42, 6), black]]} />)}
      {part(
        'hop',
        '50% 50%',
        part(
          'sway',
          '50% 85%',
          <>
            {part('leftArm', '26% 56%', <Shapes of={leftArm} />)}
            {part('rightArm', '74% 56%', <Shapes of={rightArm} />)}
            <Shapes of={body} />
            {part('eyes', '50% 42%', <Shapes of={eyes} />)}
            {part('mouth', '50% 53%', <Shapes of={mouth} />)}
          </>,
        ),
      )}
    </View>
  );
}

/** Whether drawings stand still here. */
export function useIsStill() {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_ANIMATIONS);
  const isSeen = useIsSeen();
  return useReducedMotion() || isCalm || !isSeen || !DeviceConfig.isNormalBuild();
}

/** Whether the page around is in front. What lies over all pages always is. */
function useIsSeen() {
  const page = use(NavigationContext);
  function follow(onChange: () => void) {
    const unfollow = [page?.addListener('focus', onChange), page?.addListener('blur', onChange)];
    return () => {
      for (const end of unfollow) end?.();
    };
  }
  return useSyncExternalStore(follow, () => page?.isFocused() ?? true);
}

type Shape = [path: string, color: string, opacity?: number];

const Shapes = ({of}: {of: Shape[]}) => (
  <Svg width="100%" height="100%" viewBox="0 0 200 200" style={StyleSheet.absoluteFill}>
    {of.map(([path, color, opacity]) => (
      <Path key={path} d={path} fill={color} fillOpacity={opacity} />
    ))}
  </Svg>
);

function oval(x: number, y: number, rx: number, ry = rx) {
  return `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
}

const leftArm: Shape[] = [
  ['M60 104c-14 0-30 12-36 26-4 9 1 17 9 17 7 0 10-5 14-11 5-8 12-12 20-14z', blue],
  ['M27 128c-4 9 0 17 7 18-9 2-15-6-11-16 5-11 14-19 23-23-8 5-15 12-19 21z', shine],
];
const rightArm: Shape[] = [
  ['M140 104c14-2 26-14 30-29 2-9 10-13 17-9 6 4 6 11 4 18-6 20-24 38-46 42z', blue],
  ['M191 84c-6 20-24 38-46 42l-1-6c20-4 36-19 43-37 2-6 2-12-1-17 6 4 7 11 5 18z', shade],
];
/** With aerials, like the sets of old. */
const body: Shape[] = [
  ['M82 42L66 17l5-3 18 25zM118 42l16-25-5-3-18 25z', shade],
  [`${oval(67, 14, 7)}${oval(133, 14, 7)}`, shine],
  [`${oval(80, 168, 17, 9)}${oval(120, 168, 17, 9)}`, shade],
  ['M100 30c42 0 60 32 60 74 0 40-22 64-60 64s-60-24-60-64c0-42 18-74 60-74z', blue],
  ['M144 52c10 13 16 31 16 52 0 40-22 64-60 64-22 0-39-8-49-23 44 14 96-14 93-93z', shade],
  ['M52 74c4-16 13-27 26-32-9 8-15 18-18 30-2 7-10 8-8 2z', shine],
  [oval(100, 86, 47, 38), ink],
  [oval(100, 86, 43, 34), face],
  ['M64 80c3-13 14-22 28-24-9 5-15 12-18 22-2 7-11 8-10 2z', white],
  [`${oval(69, 97, 7, 4.5)}${oval(131, 97, 7, 4.5)}`, shine],
  [oval(100, 144, 14), white],
  ['M92 136h11v18l-2.800-2.600-2.800 2.600v-13.500H92z', ink],
  ['M105 136h4.500v4.500H105z', blue],
];
const eyes: Shape[] = [
  [`${oval(82, 83, 7.5, 10)}${oval(118, 83, 7.5, 10)}`, ink],
  [`${oval(84.5, 79, 2.6)}${oval(120.5, 79, 2.6)}`, white],
];
const mouth: Shape[] = [
  ['M87 99c4 2.500 22 2.500 26 0 3-1.500 4 1 3 4-2 7-8 11-16 11s-14-4-16-11c-1-3 0-5.500 3-4z', ink],
  ['M92 109c4-3 12-3 16 0-2 2-5 3-8 3s-6-1-8-3z', shine],
];
