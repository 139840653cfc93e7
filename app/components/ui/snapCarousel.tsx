import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {interpolate, useReducedMotion, useSharedValue, withTiming} from 'react-native-reanimated';
import {Carousel} from 'react-native-reanimated-carousel';
import {useWindow} from '#/app/theme/layout';

interface SnapCarouselProps<T> {
  data: readonly T[];
  renderItem: (item: T, index: number) => ReactElement;
  keyOf: (item: T) => string | number;
  /** Of an item, with the space around it. */
  width: number;
  height: number;
  /** Goes on by itself, unless the phone is to move little. */
  autoplay?: boolean;
}

// Of the neighbours, as a part of the middle one
const SCALE = 0.91;
const OPACITY = 0.9;

/** Points in a second. */
const RESTING = 50;

/**
 * A carousel that shows one item in the middle of the window, and the ends of its neighbours. After the last follows
 * the first.
 */
export function SnapCarousel<T>(props: SnapCarouselProps<T>) {
  const {data, renderItem, keyOf, width, height, autoplay = false} = props;
  const window = useWindow();
  const isCalm = useReducedMotion();
  const start = (window.width - width) / 2;
  const offset = useSharedValue(0);
  return (
    <Carousel
      data={[...data]}
      keyExtractor={item => String(keyOf(item))}
      renderItem={({item, index}) => <View style={[styles.item, {width}]}>{renderItem(item, index)}</View>}
      loop={data.length > 1}
      // Those that are in sight, and one more on either side.
      renderWindowSize={5}
      autoplay={autoplay && !isCalm}
      autoplayInterval={5000}
      itemSize={width}
      scrollOffsetValue={offset}
      itemAnimation={progress => {
        'worklet';
        const away = Math.min(1, Math.abs(progress));
        return {
          transform: [{translateX: start + progress * width}, {scale: interpolate(away, [0, 1], [1, SCALE])}],
          opacity: interpolate(away, [0, 1], [1, OPACITY]),
        };
      }}
      // A finger that moves up or down scrolls the page.
      onConfigurePanGesture={pan => {
        pan.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
        pan.config.touchAction = 'pan-y';
        // Workaround until react-native-reanimated-carousel does it: an item that rests before the finger leaves it
        // would spring back, however far it came.
        pan.onEnd(({velocityX}) => {
          'worklet';
          if (Math.abs(velocityX) < RESTING) offset.set(withTiming(width * Math.round(offset.get() / width)));
        });
      }}
      style={{width: window.width, height}}
    />
  );
}

const styles = StyleSheet.create({item: {flex: 1}});
