import type {ReactNode} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {platformKind} from '#/app/platform/kind';
import {Colors} from '#/app/theme/colors';
import {TextDetail} from '#/app/theme/typography';
import {HapticsHelper} from './haptics';
import {Icon} from './icon';

interface SwipeRowProps {
  /** What the swipe does: "Hide". Screen readers need it as an `accessibilityAction` of what the row shows. */
  title: string;
  /** Called when the row is let go: it counts from then on. */
  onSwiped: () => void;
  /** Called when the row has slid out and closed its gap. Take it from the list then. */
  onGone: () => void;
  /** Opaque, since the action lies below. */
  children: ReactNode;
}

/** The action's width, and how far the row has to be pulled for it. */
const FAR = 62;
const SLIDE = 300;
const COLLAPSE = 200;
const isIos = platformKind === 'ios';

/** A row that is pulled to the left to be rid of it. Until it is let go, it can be brought back. */
export function SwipeRow({title, onSwiped, onGone, children}: SwipeRowProps) {
  const width = useSharedValue(0);
  const height = useSharedValue(0);
  /** Where the finger came down. The gesture itself counts from where it was recognised, some points later. */
  const from = useSharedValue(0);
  /** How far it was pulled. */
  const pulled = useSharedValue(0);
  const isFar = useSharedValue(false);
  /** From 0 to 1, when it has gone. */
  const fading = useSharedValue(0);
  const collapsed = useSharedValue(0);

  function goes() {
    onSwiped();
    setTimeout(onGone, SLIDE + COLLAPSE + 100);
  }
  function leave() {
    'worklet';
    scheduleOnRN(goes);
    fading.set(withTiming(1, {duration: 30}));
    pulled.set(
      withTiming(width.get(), {duration: SLIDE, easing: Easing.out(Easing.exp)}, () => {
        collapsed.set(withTiming(1, {duration: COLLAPSE, easing: Easing.out(Easing.exp)}));
      }),
    );
  }
  const pull = Gesture.Pan()
    .activeOffsetX([-10, Number.MAX_SAFE_INTEGER])
    // A thumb moves in a bow.
    .failOffsetY([-20, 20])
    .onBegin(({absoluteX}) => from.set(absoluteX))
    .onUpdate(({absoluteX}) => {
      pulled.set(Math.max(0, from.get() - absoluteX));
      if (pulled.get() > FAR === isFar.get()) return;
      isFar.set(!isFar.get());
      scheduleOnRN(HapticsHelper.runHapticSelection);
    })
    .onEnd(({absoluteX}, isLetGo) => {
      // A quick one may have had no update since it went so far. A call may interrupt it.
      if (isLetGo && from.get() - absoluteX > FAR) leave();
      else pulled.set(withSpring(0, {duration: 300, dampingRatio: 1}));
    });

  const closing = useAnimatedStyle(
    (): ViewStyle => (collapsed.get() > 0 ? {height: height.get() * (1 - collapsed.get())} : {}),
  );
  const sliding = useAnimatedStyle(() => ({transform: [{translateX: -pulled.get()}]}));
  const colouring = useAnimatedStyle(() => ({
    backgroundColor: isFar.get() ? Colors.navBar : Colors.tabBar,
  }));
  const following = useAnimatedStyle(() => {
    const left = FAR - pulled.get();
    // On iOS it stays at the edge, on Android with the row.
    return {opacity: 1 - fading.get(), transform: [{translateX: isIos ? Math.max(0, left) : left}]};
  });
  return (
    <Animated.View
      onLayout={({nativeEvent}) => {
        if (collapsed.get() > 0) return;
        width.set(nativeEvent.layout.width);
        height.set(nativeEvent.layout.height);
      }}
      style={[styles.row, closing]}
    >
      <Animated.View aria-hidden style={[styles.below, colouring]}>
        <Animated.View style={[styles.action, following]}>
          <Icon name="cross" size={14} />
          <TextDetail noResize color={Colors.text}>
            {title}
          </TextDetail>
        </Animated.View>
      </Animated.View>
      <GestureDetector gesture={pull}>
        <Animated.View style={sliding}>{children}</Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {overflow: 'hidden'},
  below: {...StyleSheet.absoluteFill},
  action: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: FAR,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
});
