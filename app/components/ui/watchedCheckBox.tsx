import {useEffect, useRef, useState} from 'react';
import {type GestureResponderEvent, Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {countTap, isSecondTap} from '#/app/services/secondTap';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {HapticsHelper} from './haptics';
import {Icon} from './icon';

interface WatchedCheckBoxProps {
  /** What a screen reader calls it. */
  label: string;
  /** The id of what it marks. When it changes, the tick shows for a moment and the box is empty again. */
  of: number;
  isChecked?: boolean;
  /** If it resolves with `false`, the tick is removed. */
  onPress: () => unknown;
  /** For selecting: can be unchecked. */
  isToggle?: boolean;
  /** Hides the box once it is checked. */
  withoutBox?: boolean;
}

const pressed = {duration: 90};
const shown = {duration: 350, dampingRatio: 0.55};
const SHOWN_FOR = 350;

/** When rows last moved below the finger. */
let movedAt = Number.NEGATIVE_INFINITY;
/** Says that rows of titles have changed their places. A tick that was meant for another title doesn't count then. */
export function reportMovedRows() {
  movedAt = Date.now();
}
/** Nobody aims at a new place within this time, in milliseconds. */
const AIMS_FOR = 400;

/** The box that marks something as watched, which can't be undone here. */
export function WatchedCheckBox({label, of, isChecked = false, onPress, ...props}: WatchedCheckBoxProps) {
  const {isToggle = false, withoutBox = false} = props;
  // Checked at once, until `onPress` or the props say otherwise.
  const [own, setOwn] = useState({of, isChecked, isTicked: false});
  if (own.of !== of || own.isChecked !== isChecked) setOwn({of, isChecked, isTicked: false});
  const isTicked = isChecked || own.isTicked;

  // Most boxes are never touched, so what moves is only there when needed. `PulsingView` says what it costs Android.
  const [isUsed, setIsUsed] = useState(false);
  if (own.isChecked !== isChecked && !isUsed) setIsUsed(true);
  const filled = useSharedValue(isTicked ? 1 : 0);
  const pressure = useSharedValue(0);

  const wasTicked = useRef(isTicked);
  useEffect(() => {
    if (isTicked) filled.set(withSpring(1, shown));
    else if (wasTicked.current) filled.set(withTiming(0, {duration: 180}));
    wasTicked.current = isTicked;
  }, [isTicked, filled]);

  /** Only of fingers: screen readers press without touching. */
  const touchedAt = useRef(0);
  async function press(event?: GestureResponderEvent) {
    const isSecond = isSecondTap(event);
    const sinceMove = touchedAt.current - movedAt;
    if (sinceMove >= 0 && sinceMove < AIMS_FOR) return;
    if (!isToggle && (isTicked || isSecond)) return;
    HapticsHelper.runHapticImpact();
    if (!isToggle) {
      countTap();
      setIsUsed(true);
      setOwn({of, isChecked, isTicked: true});
      // For a row that gets its next title at once, and so is never rendered as ticked.
      filled.set(withSequence(withSpring(1, shown), withDelay(SHOWN_FOR, withTiming(0, {duration: 180}))));
    }
    if ((await onPress()) === false) setOwn(state => ({...state, isTicked: false}));
  }

  function pressIn() {
    touchedAt.current = Date.now();
    setIsUsed(true);
    pressure.set(withTiming(1, pressed));
  }
  return (
    <Pressable
      role="checkbox"
      aria-label={label}
      aria-checked={isTicked}
      onPress={press}
      onPressIn={pressIn}
      onPressOut={() => pressure.set(withSpring(0, shown))}
      style={styles.touch}
    >
      {isUsed || isTicked ? (
        <MovingBox filled={filled} pressure={pressure} isBare={withoutBox && isTicked} isUsed={isUsed} />
      ) : (
        <View style={styles.box} />
      )}
    </Pressable>
  );
}

interface MovingBoxProps {
  filled: SharedValue<number>;
  pressure: SharedValue<number>;
  isBare: boolean;
  isUsed: boolean;
}

function MovingBox({filled, pressure, isBare, isUsed}: MovingBoxProps) {
  const box = useAnimatedStyle(() => ({transform: [{scale: 1 - 0.12 * pressure.get()}]}));
  const area = useAnimatedStyle(() => ({
    opacity: Math.min(1, 2 * filled.get()),
    transform: [{scale: interpolate(filled.get(), [0, 1], [0.4, 1])}],
  }));
  return (
    <Animated.View style={[styles.box, isBare && styles.bare, isUsed && box]}>
      <Animated.View style={[styles.area, isBare && styles.bare, isUsed && area]}>
        <Icon name="check" size={20} color={Colors.text} />
      </Animated.View>
    </Animated.View>
  );
}

const SIZE = 30;
const TOUCH = 48;

const styles = StyleSheet.create({
  // The touch area is larger than the space in the layout.
  touch: {
    width: TOUCH,
    height: TOUCH,
    margin: (SIZE - TOUCH) / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    // A touch would end with the still box, which the moving one replaces.
    pointerEvents: 'none',
    width: SIZE,
    height: SIZE,
    borderRadius: Corners.medium,
    borderWidth: 2,
    borderColor: Colors.outline,
  },
  area: {
    position: 'absolute',
    inset: -2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.medium,
    backgroundColor: Colors.navBar,
  },
  bare: {borderColor: 'transparent', backgroundColor: 'transparent'},
});
