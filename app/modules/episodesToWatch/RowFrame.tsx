import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {isSecondTap} from '#/app/services/secondTap';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {textRoles, useHasLargeText, useLinesHeight} from '#/app/theme/typography';

export const POSTER_WIDTH = 72;
export const POSTER_HEIGHT = 108;
/** The gap on either side of a row's texts. */
export const TEXT_GAP = 14;
export const ROW_PADDING = 10;

const LINES = [textRoles.name, textRoles.body, textRoles.detail, textRoles.small];
const GAP = 2;
const BOTTOM = 29;

/**
 * The height of a row, so that the list needn't measure it. Unknown with large text and on very narrow phones, where
 * lines may wrap.
 */
export function useRowHeight(): number | undefined {
  const texts = useLinesHeight(LINES) + LINES.length * GAP;
  const {width} = useWindow();
  if (useHasLargeText() || width < 320) return undefined;
  return Math.ceil(2 * ROW_PADDING + Math.max(POSTER_HEIGHT, texts + BOTTOM));
}

/** How many lines a name may take: two with large text. */
export const useNameLines = () => (useHasLargeText() ? 2 : 1);

interface RowFrameProps {
  /** All texts of the row, for screen readers, which read the row as one link. */
  label: string;
  /** Where a touch beside the controls leads. */
  onPress: () => void;
  poster: ReactNode;
  /** The lines of text beside the tick. */
  children: ReactNode;
  tick: ReactNode;
  /** Those below it. */
  details: ReactNode;
  /** Along the row's lower edge. */
  bottom?: ReactNode;
  isNew?: boolean;
  /** Nothing is left to watch. The row will leave the list. */
  isDone?: boolean;
  height?: number;
}

/** The row of a show or a movie to watch. */
export function RowFrame({label, onPress, isNew = false, isDone = false, height, ...parts}: RowFrameProps) {
  const {poster, children, tick, details, bottom} = parts;
  const faded = isDone && styles.done;
  return (
    <View style={[styles.row, isNew && styles.new, {height}]}>
      <Pressable
        role="link"
        aria-label={isNew ? `${getString('Word.new')}, ${label}` : label}
        onPress={event => isSecondTap(event) || onPress()}
        style={({pressed}) => [styles.ground, pressed && styles.pressed]}
      />
      {isNew && <View style={styles.dot} />}
      <View style={faded}>{poster}</View>
      <View style={styles.column}>
        <View style={styles.top}>
          <View style={[styles.texts, faded]} aria-hidden>
            {children}
          </View>
          {tick}
        </View>
        <View style={[styles.details, faded]}>{details}</View>
        <View style={[styles.bottom, faded]}>{bottom}</View>
      </View>
    </View>
  );
}

/** The sign in place of the tick, where the member doesn't want to watch a title. */
export const NotWanted = () => (
  <View style={styles.notWanted}>
    <Icon name="eyeOff" size={20} color={Colors.greyText} />
  </View>
);

interface PosterProps {
  title: string;
  /** Whether platforms have the title. Then the poster shows them, otherwise the title's page. */
  hasPlatforms: boolean;
  toPlatforms: () => void;
  toPage: () => void;
  hasTrailer?: boolean;
  children: ReactNode;
}

export const PosterButton = ({title, hasPlatforms, hasTrailer, children, ...ways}: PosterProps) => (
  <OpacityTouchable
    label={`${getString('Episode.svod.title')}: ${title}`}
    // The row has other ways to the page.
    aria-hidden={!hasPlatforms}
    focusable={hasPlatforms}
    onPress={hasPlatforms ? ways.toPlatforms : ways.toPage}
    style={styles.poster}
  >
    {children}
    {(hasPlatforms || hasTrailer) && (
      <View style={styles.play}>
        <Icon name="play" size={18} />
      </View>
    )}
  </OpacityTouchable>
);

/** How wide platforms and friends may be, so that the options beside them keep their place on every phone. */
export function useStripRoom(signs = 0): number {
  const {width} = useWindow();
  const column = Math.min(width, readableColumn.maxWidth) - 2 * MARGIN - POSTER_WIDTH - TEXT_GAP;
  return column - OPTIONS - signs * (SIGN + SIGN_GAP);
}
const OPTIONS = 32;
const SIGN = 18;
const SIGN_GAP = 10;

interface OptionsProps {
  of: string;
  /** What is known of the title, before the button's own sign. */
  signs?: IconName[];
  onPress: () => void;
}

/** The button to what else can be done with a title. */
export const OptionsButton = ({of, signs = [], onPress}: OptionsProps) => (
  <OpacityTouchable label={`${getString('Show.options')}: ${of}`} onPress={onPress} style={styles.options}>
    {signs.map(sign => (
      <Icon key={sign} name={sign} size={SIGN} color={Colors.greyText} />
    ))}
    <Icon name="options" size={20} color={Colors.greyText} />
  </OpacityTouchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: MARGIN,
    paddingVertical: ROW_PADDING,
    pointerEvents: 'box-none',
  },
  new: {backgroundColor: Colors.new},
  dot: {
    position: 'absolute',
    left: 4,
    top: 60,
    width: 8,
    height: 8,
    borderRadius: Corners.round,
    backgroundColor: Colors.navBar,
  },
  done: {opacity: 0.4},
  ground: {position: 'absolute', inset: 0},
  pressed: {backgroundColor: Colors.pressed},
  poster: {
    width: POSTER_WIDTH,
    height: POSTER_HEIGHT,
    borderRadius: Corners.medium,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.darkGrey,
  },
  play: {
    position: 'absolute',
    width: 34,
    height: 34,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.pictureVeil,
  },
  column: {flex: 1, marginLeft: TEXT_GAP, pointerEvents: 'box-none'},
  top: {flexDirection: 'row', alignItems: 'flex-start', pointerEvents: 'box-none'},
  // A single line stands in the middle of the tick's height.
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: GAP,
    marginRight: TEXT_GAP,
    pointerEvents: 'box-none',
  },
  // As large as the tick.
  notWanted: {width: 30, height: 30, alignItems: 'center', justifyContent: 'center'},
  details: {gap: GAP, marginTop: GAP, pointerEvents: 'none'},
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: BOTTOM - GAP,
    marginTop: 'auto',
    paddingTop: GAP,
    pointerEvents: 'box-none',
  },
  // Easy to hit, beyond the line and into the margin.
  options: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIGN_GAP,
    height: 44,
    marginVertical: -9,
    marginLeft: 'auto',
    marginRight: -12,
    paddingHorizontal: 12,
  },
});
