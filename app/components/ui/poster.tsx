import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import {getString, Words} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {Colors, fade, PosterGreys} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {getMovie} from '#/sdk/movies/selectors';
import {Icon} from './icon';
import {List, type ListProps} from './list';
import {ImageMoviePoster, ImagePlatform, ImageShowPoster, ThumborImage} from './picture';
import {ProgressBar} from './progressBar';
import {Stars} from './stars';
import {OpacityTouchable} from './touchable';
import {PulsingView} from './transition';

/** Sizes of a grid of posters that fills the window's width, in `most` columns or fewer. */
export function usePosterGrid(gap = MARGIN, most = 6) {
  const {width: window, orientation, isWide} = useWindow();
  const columns = Math.min(most, !isWide ? 3 : orientation === 'PORTRAIT' ? 5 : 6);
  const width = (window - (columns + 1) * gap) / columns;
  return {columns, width, height: 1.5 * width, gap};
}

/** The same for posters and faces with names below them. A long word of large text breaks where it has no room. */
export function useNamedGrid() {
  const {isWide} = useWindow();
  const isLarge = useWindowDimensions().fontScale >= 1.5;
  return usePosterGrid(MARGIN, isLarge ? (isWide ? 3 : 2) : undefined);
}

const PROGRESS = 5;
/** Of the stars below a poster. */
const RATING = 32;
const BADGE = 2 * MARGIN;

const waitingColor = (index: number) => PosterGreys[index % PosterGreys.length];

export type PosterGridProps<T> = Omit<
  ListProps<T>,
  'columns' | 'rowHeight' | 'horizontal' | 'isLong' | 'contentStyle'
> & {
  /** With the member's stars below each poster, as `onRate` draws them. */
  hasRatings?: boolean;
};

/**
 * Hundreds of titles as posters: `renderItem={(id, index) => <ShowPosterCell id={id} title={title} index={index} />}`.
 */
export function PosterGrid<T>({hasRatings, ...props}: PosterGridProps<T>) {
  const {columns, height, gap} = usePosterGrid();
  return (
    <List
      isLong
      columns={columns}
      rowHeight={height + gap + (hasRatings ? RATING : 0)}
      contentStyle={{paddingTop: gap, paddingRight: gap}}
      loading={<PosterPlaceholders />}
      more={<PosterPlaceholders rows={1} />}
      {...props}
    />
  );
}

interface PosterCellProps {
  id: number;
  /** Also for screen readers. */
  title: string;
  /** Its place in the list. */
  index: number;
  /** The address of another poster than the service's. */
  imageUrl?: string | null;
  gap?: number;
  borderRadius?: number;
  onPress?: () => void;
  /** Makes the poster a choice, with a tick while it is picked. */
  isPicked?: boolean;
  /** Opens the rating. Below the poster then stands the member's `rating`, 0 to 5. */
  onRate?: () => void;
  rating?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Lie over the poster. */
  children?: ReactNode;
}

interface ShowPosterCellProps extends PosterCellProps {
  /** Where the show can be watched. */
  platform?: {id?: number | string};
  /** How much of it the member has seen, in percent. */
  progress?: number;
}

export function ShowPosterCell({platform, ...props}: ShowPosterCellProps) {
  const {id, title} = props;
  const push = usePush();
  return (
    <PosterCell Poster={ImageShowPoster} onPress={() => push('ShowPagePage', {showId: id, title})} {...props}>
      {!!platform?.id && <PlatformBadge id={Number(platform.id)} />}
      {props.children}
    </PosterCell>
  );
}

export function MoviePosterCell(props: PosterCellProps) {
  const {id} = props;
  const title = useSelector(state => getMovie(state, {movieId: id}).title) ?? props.title;
  const push = usePush();
  return (
    <PosterCell
      Poster={ImageMoviePoster}
      onPress={() => push('MoviePagePage', {movieId: id, title})}
      {...props}
      title={title}
    />
  );
}

/** The progress of posters further down, which were scrolled to, shows without an animation. */
const FIRST_TO_COME = 24;

interface AnyPosterProps extends ShowPosterCellProps {
  Poster: typeof ImageShowPoster;
}

function PosterCell({Poster, progress = 0, onRate, rating = 0, ...props}: AnyPosterProps) {
  const {id, title = '', index, imageUrl, gap = MARGIN, borderRadius = Corners.medium, isPicked} = props;
  const {width, height} = usePosterGrid(gap);
  // Recycled cells must not animate again.
  const [isFirst] = useState(index < FIRST_TO_COME);
  const seen = progress > 0 ? `${Math.round(progress)} %` : undefined;
  const place = {
    width,
    height,
    style: {borderRadius, backgroundColor: waitingColor(index)},
    children: seen && (
      // Less than 4 % could not be seen. By its key, a recycled cell doesn't begin with another title's progress.
      <ProgressBar
        key={id}
        progress={Math.max(4, progress)}
        label={seen}
        isStill={!isFirst}
        style={styles.progress}
      />
    ),
  };
  const picture = imageUrl ? (
    <ThumborImage
      source={imageUrl}
      // Twice as many pictures would slow down scrolling.
      noPreview
      fallback={<Poster id={id} title={title} width={width} height={height} />}
      {...place}
    />
  ) : (
    <Poster id={id} title={title} {...place} />
  );
  const cell = [{width, height, marginLeft: gap, marginBottom: gap}, props.style];
  const poster = (
    <OpacityTouchable
      label={title}
      aria-valuetext={seen}
      {...(isPicked !== undefined && {accessibilityRole: 'checkbox', 'aria-checked': isPicked})}
      onPress={props.onPress}
      activeOpacity={0.6}
      testID={props.testID}
      style={!onRate && cell}
    >
      {picture}
      {isPicked && <PickedSign borderRadius={borderRadius} />}
      {props.children}
    </OpacityTouchable>
  );
  if (!onRate) return poster;
  const rate = `${getString(Words.rate)}: ${title}`;
  return (
    <View style={[cell, {height: height + RATING}]}>
      {poster}
      <OpacityTouchable
        label={rating > 0 ? `${rate}, ${rating} / 5` : rate}
        onPress={onRate}
        hitSlop={{bottom: gap}}
        style={styles.rating}
      >
        <Stars rating={rating} size={14} color={Colors.lightBlue} />
      </OpacityTouchable>
    </View>
  );
}

/** The veil and the tick over what is picked. */
export const PickedSign = ({borderRadius}: {borderRadius: number}) => (
  <View style={[styles.picked, {borderRadius}]}>
    <Animated.View style={popping}>
      <Icon name="check" size={32} />
    </Animated.View>
  </View>
);
const popping = {
  animationName: css.keyframes({from: {transform: [{scale: 0.4}]}, '60%': {transform: [{scale: 1.15}]}}),
  animationDuration: 200,
} as const;

/** The platform where a title can be watched, over the corner of its poster. */
export const PlatformBadge = ({id}: {id: number}) => (
  <ImagePlatform id={id} width={BADGE} height={BADGE} style={styles.badge} />
);

interface PosterPlaceholderProps {
  index: number;
  width?: number;
  height?: number;
}

/** A pulsing placeholder for a poster. */
export function PosterPlaceholder({index, ...size}: PosterPlaceholderProps) {
  const {width, height} = usePosterGrid();
  return (
    <PulsingView
      minOpacity={0.45}
      // Neighbours pulse out of step.
      duration={600 + 50 * index}
      style={[styles.placeholder, {backgroundColor: waitingColor(index), width, height}, size]}
    />
  );
}

/** Placeholders for a window full of posters, or for some rows. */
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
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.darkGrey,
  },
  picked: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: fade(Colors.black, 0.55),
  },
  progress: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: PROGRESS,
    borderRadius: 0,
    backgroundColor: Colors.pictureVeil,
  },
  rating: {height: RATING, alignItems: 'center', justifyContent: 'center'},
  placeholder: {marginLeft: MARGIN, marginBottom: MARGIN, borderRadius: Corners.medium},
  placeholders: {flexDirection: 'row', flexWrap: 'wrap'},
});
