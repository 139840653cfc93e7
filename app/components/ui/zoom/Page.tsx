import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {useWindow} from '#/app/theme/layout';
import {Icon} from '../icon';
import {Picture} from '../picture';
import {ActivitySpinner} from '../spinner';

export interface Size {
  width: number;
  height: number;
}

interface PageProps {
  source: string;
  label: string;
  index: number;
  /** Which picture is in sight. */
  place: SharedValue<number>;
  /** Of the picture in sight alone. */
  zoom?: {scale: SharedValue<number>; x: SharedValue<number>; y: SharedValue<number>};
  /** Told how large the picture is on the window. */
  onLoad?: (size: Size) => void;
}

/** One picture of the viewer, as large as fits. */
export function Page({source, label, index, place, zoom, onLoad}: PageProps) {
  const {width, height} = useWindow();
  /** Null if it can't be loaded. */
  const [ratio, setRatio] = useState<number | null>();
  const tell = useEffectEvent((size: Size) => onLoad?.(size));
  const isInSight = zoom !== undefined;
  useEffect(() => {
    if (ratio && isInSight) tell(largest(ratio, {width, height}));
  }, [ratio, isInSight, width, height]);

  const moving = useAnimatedStyle(() => {
    const away = index - place.get();
    return {
      transform: [
        {translateX: away * width + (zoom?.x.get() ?? 0)},
        {translateY: zoom?.y.get() ?? 0},
        // The neighbours stand a little further back.
        {scale: (zoom?.scale.get() ?? 1) * interpolate(Math.min(1, Math.abs(away)), [0, 1], [1, 0.94])},
      ],
    };
  });
  return (
    <Animated.View style={[styles.page, moving]}>
      {ratio === undefined && (
        <View style={styles.page}>
          <ActivitySpinner />
        </View>
      )}
      <Picture
        source={source}
        label={label}
        width={width}
        height={height}
        contentFit="contain"
        style={styles.picture}
        fallback={
          <View style={styles.page}>
            <Icon name="warning" size={32} />
          </View>
        }
        onLoad={size => setRatio(size.width / size.height)}
        onFail={() => setRatio(null)}
      />
    </Animated.View>
  );
}

/** The largest size of this ratio that the window holds. */
const largest = (ratio: number, {width, height}: Size): Size =>
  ratio >= width / height ? {width, height: width / ratio} : {width: height * ratio, height};

const styles = StyleSheet.create({
  page: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
  picture: {backgroundColor: 'transparent'},
});
