import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
} from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import type {Show} from '#/sdk/shows/types';
import {ShowPoster} from './ShowPoster';

interface FewShowsProps {
  shows: readonly Show[];
  wanted?: Show;
  onChoose: (show: Show) => void;
}

/** Large posters to choose one from. The one in the middle stands out. */
export function FewShows({shows, wanted, onChoose}: FewShowsProps) {
  const list = useAnimatedRef<Animated.ScrollView>();
  const scrolled = useScrollOffset(list);
  const window = useWindow();
  const width = Math.min(window.width / 2, window.height / 3.6);
  const step = width + MARGIN;
  return (
    <Animated.ScrollView
      ref={list}
      horizontal
      scrollsToTop={false}
      snapToInterval={step}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, {paddingHorizontal: (window.width - step) / 2}]}
    >
      {shows.map((show, index) => (
        <Card key={show.id} place={index * step} step={step} scrolled={scrolled}>
          <OpacityTouchable
            label={show.title}
            accessibilityRole="radio"
            aria-checked={wanted?.id === show.id}
            onPress={() => {
              onChoose(show);
              list.current?.scrollTo({x: index * step});
            }}
          >
            <ShowPoster show={show} width={width} height={1.5 * width}>
              {wanted?.id === show.id && (
                <View style={styles.chosen}>
                  <Icon name="check" size={40} />
                </View>
              )}
            </ShowPoster>
          </OpacityTouchable>
        </Card>
      ))}
    </Animated.ScrollView>
  );
}

interface CardProps {
  place: number;
  step: number;
  scrolled: SharedValue<number>;
  children: ReactNode;
}

function Card({place, step, scrolled, children}: CardProps) {
  const sized = useAnimatedStyle(() => ({
    transform: [{scale: interpolate(Math.abs(scrolled.get() - place), [0, step], [1, 0.8], 'clamp')}],
  }));
  return <Animated.View style={[styles.card, {width: step}, sized]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  row: {alignItems: 'center'},
  card: {alignItems: 'center'},
  chosen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.medium,
    borderWidth: 3,
    borderColor: Colors.navBar,
    backgroundColor: Colors.pictureVeil,
  },
});
