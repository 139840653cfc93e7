/*
 * Shows a floating button while the store holds picked episodes that aren't already being sent. A
 * press remembers the current picks as sent, which hides the button, and waits for the caller to
 * mark them. One shared value drives the scale, while a timer of the same length decides when the
 * hidden button stops taking touches.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {interpolate, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {getPicked} from '#/app/store/slices/episodesToWatch';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextName} from '#/app/theme/typography';

const GROWS_FOR = 320;

/** The button that marks the picked episodes. It floats over the list while there are some. */
export function MarkPickedButton({onPress}: {onPress: () => Promise<void>}) {
  const picked = useSelector(getPicked);
  const {tabBar} = useEdges();
  // Hidden while the picks are being sent, unless further ones are picked.
  const [sent, setSent] = useState<readonly number[]>([]);
  // With 4 and 7 picked and sent, the button is hidden. Picking 9 as well shows it again, since 9
  // isn't among the sent ones.
  const isShown = picked.some(id => !sent.includes(id));
  // It takes touches until it has shrunk: the second of a double tap must not reach the row below.
  const [isThere, setIsThere] = useState(false);
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(isShown ? 1 : 0, {duration: GROWS_FOR}));
    // The timer passes `isShown` on to setIsThere after 320 ms. The cleanup cancels it when the
    // button turns round halfway, so an outdated value can't arrive late.
    const timer = setTimeout(setIsThere, GROWS_FOR, isShown);
    return () => clearTimeout(timer);
  }, [shown, isShown]);
  // Overshoots on the way: halfway the scale is 1.15, at three quarters 1.075, and it ends at 1.
  const growing = useAnimatedStyle(() => ({
    transform: [{scale: interpolate(shown.get(), [0, 0.5, 1], [0, 1.15, 1])}],
  }));

  async function press() {
    // A press that lands while the button shrinks is swallowed here, so the same picks aren't sent
    // twice.
    if (!isShown) return;
    setSent(picked);
    await onPress();
    // Picks that are still in the store after the attempt bring the button back.
    setSent([]);
  }
  return (
    <View style={[styles.place, {bottom: tabBar + MARGIN}]}>
      <Animated.View
        style={[{pointerEvents: isShown || isThere ? 'auto' : 'none'}, growing]}
        aria-hidden={!isShown}
      >
        <OpacityTouchable
          label={getString('Show.update.modal.confirm')}
          onPress={press}
          activeOpacity={0.85}
          style={styles.button}
        >
          <TextName font="medium">{getString('Show.update.modal.confirm')}</TextName>
          <Icon name="arrowRight" size={18} />
        </OpacityTouchable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Below the ticks.
  place: {
    ...readableColumn,
    position: 'absolute',
    alignItems: 'flex-end',
    paddingRight: MARGIN,
    pointerEvents: 'box-none',
  },
  button: {
    ...floating,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 18,
    borderRadius: Corners.round,
    backgroundColor: Colors.darkNavBar,
  },
});
