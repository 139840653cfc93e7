import {type ReactNode, useEffect} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {getMovie} from '#/app/store/selectors/movies';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {List, type ListProps} from './list';
import {ImageMoviePoster, ImagePlatform, ImageShowPoster, ThumborImage, TitleTile} from './picture';
import {OpacityTouchable} from './touchable';
import {TransitionView} from './transition';

const isTablet = DeviceConfig.isTablet();

/** Sizes of a grid of posters that fills the window's width. */
export function usePosterGrid(gap = MARGIN) {
  const {width: window, orientation} = useWindow();
  const columns = !isTablet ? 3 : orientation === 'PORTRAIT' ? 5 : 6;
  const width = (window - (columns + 1) * gap) / columns;
  return {columns, width, height: 1.5 * width, gap};
}

const RADIUS = 6;
const BADGE = 2 * MARGIN;

/** Neighbours differ a little while they wait for their posters. */
const waitingColors = [Colors.darkGrey, '#373e44', '#4d5359'];
const waitingColor = (index: number) => waitingColors[index % waitingColors.length];

type PosterGridProps<T> = Omit<
  ListProps<T>,
  'columns' | 'rowHeight' | 'horizontal' | 'isLong' | 'contentStyle'
>;

/** Hundreds of titles as posters: `renderItem={(id, index) => <ShowPosterCell id={id} index={index} />}`. */
export function PosterGrid<T>(props: PosterGridProps<T>) {
  const {columns, height, gap} = usePosterGrid();
  return (
    <List
      isLong
      columns={columns}
      rowHeight={height + gap}
      contentStyle={{paddingTop: gap, paddingRight: gap}}
      loading={<PosterPlaceholders />}
      more={<PosterPlaceholders rows={1} />}
      {...props}
    />
  );
}

interface PosterCellProps {
  id: number;
  title?: string;
  /** Its place in the list. */
  index: number;
  /** A poster of any address, instead of the one that the service has. */
  imageUrl?: string | null;
  gap?: number;
  borderRadius?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Lie over the poster. */
  children?: ReactNode;
}

interface ShowPosterCellProps extends PosterCellProps {
  /** Where the show can be watched. */
  platform?: {id?: number | string};
}

export function ShowPosterCell({platform, ...props}: ShowPosterCellProps) {
  const {id, title} = props;
  const push = usePush();
  return (
    <PosterCell Poster={ImageShowPoster} onPress={() => push('ShowPagePage', {showId: id, title})} {...props}>
      {platform?.id && <PlatformBadge id={Number(platform.id)} />}
      {props.children}
    </PosterCell>
  );
}

interface MoviePosterCellProps extends PosterCellProps {
  /** The page asks for the movie even where the store knows it. */
  forceLoad?: boolean;
}

export function MoviePosterCell({forceLoad = false, ...props}: MoviePosterCellProps) {
  const {id} = props;
  const title = useSelector(state => getMovie(state, id).title) ?? props.title;
  const push = usePush();
  return (
    <PosterCell
      Poster={ImageMoviePoster}
      onPress={() => push('MoviePagePage', {movieId: id, title, forceLoad})}
      {...props}
      title={title}
    />
  );
}

/** Whoever sees a later poster has scrolled to it, and does not want to wait for it to come in. */
const FIRST_TO_COME = 24;

function PosterCell({Poster, ...props}: PosterCellProps & {Poster: typeof ImageShowPoster}) {
  const {id, title = '', index, imageUrl, gap = MARGIN, borderRadius = RADIUS} = props;
  const {width, height} = usePosterGrid(gap);
  const place = {width, height, style: {borderRadius, backgroundColor: waitingColor(index)}};
  const picture = imageUrl ? (
    <ThumborImage source={imageUrl} fallback={<TitleTile title={title} />} {...place} />
  ) : (
    <Poster id={id} title={title} {...place} />
  );
  return (
    <OpacityTouchable
      label={title}
      onPress={props.onPress}
      activeOpacity={0.6}
      testID={props.testID}
      style={[{width, height, marginLeft: gap, marginBottom: gap}, props.style]}
    >
      {index < FIRST_TO_COME ? (
        <TransitionView duration={200} delay={(200 * index) / 12}>
          {picture}
        </TransitionView>
      ) : (
        picture
      )}
      {props.children}
    </OpacityTouchable>
  );
}

const PlatformBadge = ({id}: {id: number}) => (
  <ImagePlatform id={id} width={BADGE} height={BADGE} style={styles.badge} />
);

interface PosterPlaceholderProps {
  index: number;
  minOpacity?: number;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** Breathes in the place of a poster that is still awaited. */
export function PosterPlaceholder({index, minOpacity = 0.45, style, ...size}: PosterPlaceholderProps) {
  const {width, height} = usePosterGrid();
  const opacity = useSharedValue(minOpacity);
  useEffect(() => {
    if (!DeviceConfig.isNormalBuild()) return;
    // Neighbours breathe out of step.
    const breath = withTiming(1, {duration: 600 + 50 * index, easing: Easing.bezier(0.25, 0.1, 0.25, 1)});
    opacity.set(withRepeat(breath, -1, true));
    return () => cancelAnimation(opacity);
  }, [opacity, index]);
  const breathing = useAnimatedStyle(() => ({opacity: opacity.get()}));
  return (
    <Animated.View
      style={[
        styles.placeholder,
        {backgroundColor: waitingColor(index), width, height},
        size,
        style,
        breathing,
      ]}
    />
  );
}

/** What a grid has while it loads: a window full of them, or the next rows. */
export function PosterPlaceholders({rows}: {rows?: number}) {
  const {columns, height} = usePosterGrid();
  const {height: window} = useWindow();
  const count = columns * (rows ?? Math.ceil(window / (height + MARGIN)));
  return (
    <View style={styles.placeholders}>
      {Array.from({length: count}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <PosterPlaceholder key={index} index={index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -MARGIN / 2,
    right: -MARGIN / 2,
    borderRadius: BADGE / 2,
    borderWidth: 1,
    borderColor: 'white',
    backgroundColor: '#4A4A4A',
  },
  placeholder: {marginLeft: MARGIN, marginBottom: MARGIN, borderRadius: RADIUS},
  placeholders: {flexDirection: 'row', flexWrap: 'wrap'},
});
