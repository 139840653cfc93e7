/*
 * Slides the player left over a red layer and closes it when it has been pulled far enough. The
 * pan writes one shared offset, from which both the strip's place and the brightness of the sign
 * are worked out; a second shared value fades the whole. When the closing slide ends, it calls
 * back to the RN thread, where `close` waits for `onClose` and puts both values back. The gesture
 * is bound to `children` alone, while `progress` moves along with them.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Icon} from '#/app/components/ui/icon';
import {getString, Words} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {getWindowWidth, MARGIN} from '#/app/theme/layout';
import {TextLabel} from '#/app/theme/typography';

interface SwipeToCloseProps {
  onClose: () => Promise<void>;
  /** Moves too, but isn't swiped. */
  progress: ReactNode;
  children: ReactNode;
}

/**
 * Closes the player by a swipe. Its content follows the finger to the left, over a sign that tells what happens there.
 */
export function SwipeToClose({onClose, progress, children}: SwipeToCloseProps) {
  // Read once at mounting, so the limits of the pan and the end of the slide go by the same width.
  const [width] = useState(getWindowWidth);
  const offset = useSharedValue(0);
  const opacity = useSharedValue(1);

  // The values go back only after `onClose` has resolved; earlier, the old content would be seen
  // again in its place.
  async function close() {
    await onClose();
    // Unless a new track came meanwhile, nothing of this is left.
    offset.set(0);
    opacity.set(1);
  }
  // The pan begins after 10 points to the left and gives way if the finger first goes more than 20
  // up or down, which leaves vertical scrolling alone.
  const pan = Gesture.Pan()
    .maxPointers(1)
    .activeOffsetX([-10, width])
    .failOffsetY([-20, 20])
    .onUpdate(({translationX}) => {
      // Held between -width and 0: at a width of 360, a translation of 50 gives 0 and one of -400
      // gives -360.
      offset.set(Math.min(0, Math.max(-width, translationX)));
    })
    .onEnd(({translationX, velocityX: velocity}) => {
      // At a width of 360 the limit is -100: let go at -90 the strip springs back, at -120 it
      // closes.
      if (translationX > -width * (5 / 18)) {
        offset.set(withSpring(0, {velocity, dampingRatio: 1}));
        return;
      }
      // A wait of 100 ms and a fade of 300 end together with the slide of 400.
      opacity.set(withDelay(100, withTiming(0, {duration: 300})));
      offset.set(withTiming(-width, {duration: 400}, () => scheduleOnRN(close)));
    });

  const fading = useAnimatedStyle(() => ({opacity: opacity.get()}));
  const sliding = useAnimatedStyle(() => ({transform: [{translateX: offset.get()}]}));
  const telling = useAnimatedStyle(() => ({
    opacity: withTiming(offset.get() < -width * 0.18 ? 1 : 0.15, {duration: 400}),
  }));
  return (
    <Animated.View style={[styles.fill, fading]}>
      <View style={styles.below} aria-hidden>
        <Animated.View style={[styles.sign, telling]}>
          <Icon name="cross" size={14} />
          <TextLabel>{getString(Words.close)}</TextLabel>
        </Animated.View>
      </View>
      <Animated.View style={[styles.strip, sliding]}>
        <GestureDetector gesture={pan}>{children}</GestureDetector>
        {progress}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  below: {...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: Colors.iosRed},
  sign: {alignItems: 'center', alignSelf: 'flex-end', gap: 4, paddingHorizontal: MARGIN},
  strip: {flex: 1, backgroundColor: Colors.darkGrey},
});
