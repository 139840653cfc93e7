import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {List} from './list';
import {TitlePoster} from './picture';
import {PlatformBadge, PosterPlaceholder} from './poster';
import {OpacityTouchable} from './touchable';
import {PulsingView} from './transition';

function usePosterSize() {
  const width = useWindow().isWide ? 150 : 100;
  return {width, height: 1.5 * width};
}

export interface CarouselTitle {
  id: number;
  title: string;
  /** Without an address, the service's own poster is shown. */
  poster?: string | null;
  /** Where it can be watched. */
  platform?: {id: number | string};
}

interface PosterCarouselProps<T> {
  kind: 'show' | 'movie';
  titles: readonly T[];
  onPress: (title: T, index: number) => void;
}

/** A line of posters, a dozen at most. */
export const PosterCarousel = <T extends CarouselTitle>({kind, titles, onPress}: PosterCarouselProps<T>) => {
  const size = usePosterSize();
  return (
    <List
      horizontal
      data={titles}
      rowHeight={size.width + MARGIN}
      // Badges stand out over their posters.
      style={styles.list}
      contentStyle={styles.titles}
      renderItem={(title, index) => (
        <OpacityTouchable
          label={title.title}
          onPress={() => onPress(title, index)}
          style={[styles.title, size]}
        >
          <TitlePoster kind={kind} title={title} width={size.width} style={styles.poster} />
          {title.platform && <PlatformBadge id={Number(title.platform.id)} />}
        </OpacityTouchable>
      )}
    />
  );
};

/** Placeholders for two titled lines of posters. */
export function PosterCarouselPlaceholders() {
  const size = usePosterSize();
  return (
    <View style={styles.placeholders}>
      {[0, 1].map(line => (
        <View key={line}>
          <PulsingView style={styles.heading} />
          <View style={styles.line}>
            {[0, 1, 2, 3, 4, 5, 6].map(index => (
              <PosterPlaceholder key={index} index={index} {...size} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {flexGrow: 0, marginTop: -MARGIN / 2},
  titles: {paddingTop: MARGIN / 2, paddingLeft: MARGIN},
  title: {marginRight: MARGIN},
  poster: {borderRadius: Corners.medium},
  placeholders: {gap: MARGIN, paddingTop: 1.5 * MARGIN},
  heading: {
    width: 160,
    height: 18,
    margin: MARGIN,
    marginTop: 0,
    borderRadius: Corners.small,
    backgroundColor: Colors.empty,
  },
  line: {flexDirection: 'row', overflow: 'hidden'},
});
