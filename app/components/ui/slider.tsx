import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Colors, fade} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';

interface SliderProps {
  /** For screen readers. */
  label: string;
  /** The value in words, if the number alone says too little: "Season 3". */
  text?: string;
  /** Must follow `onChange`. */
  value: number;
  min?: number;
  max: number;
  step?: number;
  /** How far a screen reader's gesture or a key moves it. */
  leap?: number;
  onStart?: () => void;
  /** Called at each step, also while it moves. */
  onChange: (value: number) => void;
  /** Called when the member lets go. */
  onEnd?: (value: number) => void;
  disabled?: boolean;

  thumbSize?: number;
  /** While it is dragged. */
  draggedThumbSize?: number;
  trackHeight?: number;
  color?: string;
  thumbColor?: string;
  /** Of what isn't filled. */
  restColor?: string;
  /** It is as wide as its parent, and as high as its thumb. It can be touched 16 points above and below as well. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** As far from the thumb as a finger still means it. */
const REACH = 24;
const keys: Record<string, number | undefined> = {ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1};

/**
 * A slider, whose thumb follows the finger on the UI thread. Pulled by the thumb, it doesn't jump; a touch elsewhere
 * brings it there.
 */
export function Slider({label, text, value, min = 0, max, step = 1, leap = step, ...props}: SliderProps) {
  const {onStart, onChange, onEnd, disabled = false, thumbSize = 12, draggedThumbSize = thumbSize} = props;
  const {color = Colors.navBar, thumbColor = Colors.orange, restColor = fade(Colors.white, 0.7)} = props;
  const [isDragged, setIsDragged] = useState(false);
  const width = useSharedValue(0);
  /** Of the thumb, from 0 to 1. */
  const place = useSharedValue((value - min) / (max - min || 1));
  const reported = useSharedValue(value);
  /** Where the finger came, and how far from there the thumb was. */
  const grip = useSharedValue({x: 0, distance: 0});

  useEffect(() => {
    if (!isDragged) place.set(withTiming((value - min) / (max - min || 1), {duration: 120}));
  }, [isDragged, place, value, min, max]);

  function start() {
    setIsDragged(true);
    onStart?.();
  }
  function end(last: number) {
    setIsDragged(false);
    onEnd?.(last);
  }
  function grasp(x: number) {
    'worklet';
    const distance = place.get() * width.get() - x;
    grip.set({x, distance: Math.abs(distance) < REACH ? distance : 0});
    reported.set(value);
    scheduleOnRN(start);
  }
  function follow(x: number) {
    'worklet';
    const {x: from, distance} = grip.get();
    // On its way the thumb moves under the finger, which can't go beyond the window's edge.
    const left = distance * Math.max(0, 1 - Math.abs(x - from) / (2 * REACH));
    place.set(Math.min(1, Math.max(0, (x + left) / width.get())));
    const next = min + Math.round((place.get() * (max - min)) / step) * step;
    if (next === reported.get()) return;
    reported.set(next);
    scheduleOnRN(onChange, next);
  }
  const pull = Gesture.Pan()
    .enabled(!disabled)
    // Otherwise the page scrolls.
    .activeOffsetX([-4, 4])
    .failOffsetY([-12, 12])
    .onStart(({x}) => grasp(x - thumbSize / 2))
    .onUpdate(({x}) => follow(x - thumbSize / 2))
    .onEnd(() => scheduleOnRN(end, reported.get()));
  const tap = Gesture.Tap()
    .enabled(!disabled)
    .onEnd(({x}) => {
      grasp(x - thumbSize / 2);
      follow(x - thumbSize / 2);
      scheduleOnRN(end, reported.get());
    });

  function leapBy(leaps: number) {
    const next = Math.min(max, Math.max(min, value + leaps * leap));
    if (disabled || next === value) return;
    onStart?.();
    onChange(next);
    onEnd?.(next);
  }
  /** For browsers. Phones know no such prop. */
  const keyboard = {
    onKeyDown(event: KeyboardEvent) {
      const leaps = keys[event.key];
      if (!leaps) return;
      event.preventDefault();
      leapBy(leaps);
    },
  };

  const size = Math.max(thumbSize, draggedThumbSize);
  const moving = useAnimatedStyle(() => ({left: `${100 * place.get()}%`}));
  const filling = useAnimatedStyle(() => ({transform: [{scaleX: place.get()}]}));
  return (
    <GestureDetector gesture={Gesture.Exclusive(pull, tap)}>
      <View
        accessible
        role="slider"
        aria-label={label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        aria-valuetext={text}
        aria-disabled={disabled}
        accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
        onAccessibilityAction={({nativeEvent}) => leapBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
        tabIndex={disabled ? -1 : 0}
        {...keyboard}
        onLayout={({nativeEvent}) => width.set(nativeEvent.layout.width - thumbSize)}
        testID={props.testID}
        style={[styles.slider, {height: thumbSize + 2 * AROUND}, props.style]}
      >
        <View style={[styles.track, {height: props.trackHeight ?? 2, backgroundColor: restColor}]}>
          <Animated.View style={[styles.filled, {backgroundColor: color}, filling]} />
        </View>
        <View style={[styles.lane, {left: thumbSize / 2, right: thumbSize / 2}]}>
          <Animated.View style={[styles.place, moving]}>
            <Animated.View
              style={[
                {width: size, height: size, borderRadius: Corners.round, backgroundColor: thumbColor},
                disabled && styles.disabled,
                growing,
                {transform: [{scale: (isDragged ? draggedThumbSize : thumbSize) / size}]},
              ]}
            />
          </Animated.View>
        </View>
      </View>
    </GestureDetector>
  );
}

const AROUND = 16;
const growing = {transitionProperty: 'transform', transitionDuration: 150} as const;

const styles = StyleSheet.create({
  slider: {marginVertical: -AROUND, justifyContent: 'center'},
  track: {borderRadius: Corners.round, overflow: 'hidden'},
  filled: {height: '100%', transformOrigin: 'left'},
  lane: {position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none'},
  place: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: {borderWidth: 1, borderColor: Colors.darkBackground, backgroundColor: Colors.disabledThumb},
});
