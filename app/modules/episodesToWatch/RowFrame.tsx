import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {isSecondTap} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {textRoles, useHasLargeText, useLinesHeight} from '#/app/theme/typography';

export const POSTER_WIDTH = 72;
export const POSTER_HEIGHT = 108;
/** On either side of the texts. */
export const TEXT_GAP = 14;
export const ROW_PADDING = 10;

/** A row's texts. */
const LINES = [textRoles.name, textRoles.body, textRoles.detail, textRoles.small];
const GAPS = 8;
const BOTTOM = 29;

/**
 * The height of a row, so that the list needn't measure it. Unknown with large text and on very narrow phones, where
 * lines may wrap.
 */
export function useRowHeight(): number | undefined {
  const texts = useLinesHeight(LINES) + GAPS;
  const {width} = useWindow();
  if (useHasLargeText() || width < 360) return undefined;
  return Math.ceil(2 * ROW_PADDING + Math.max(POSTER_HEIGHT, texts + BOTTOM));
}

/** Names may take two lines with large text. */
export const useNameLines = () => (useHasLargeText() ? 2 : 1);

interface RowFrameProps {
  /** All texts of the row, for screen readers, which read the row as one link. */
  label: string;
  /** Where a touch beside the controls leads. */
  onPress: () => void;
  poster: ReactNode;
  /** The lines of text, beside the tick. */
  children: ReactNode;
  tick: ReactNode;
  /** Along the row's lower edge. */
  bottom?: ReactNode;
  isNew?: boolean;
  height?: number;
}

/** The row of a show or a movie to watch. */
export const RowFrame = ({label, onPress, poster, children, tick, bottom, isNew, height}: RowFrameProps) => (
  <View style={[styles.row, isNew && styles.new, {height}]}>
    <Pressable
      role="link"
      aria-label={isNew ? `${getString('Word.new')}, ${label}` : label}
      onPress={event => isSecondTap(event) || onPress()}
      style={({pressed}) => [styles.ground, pressed && styles.pressed]}
    />
    {isNew && <View style={styles.dot} />}
    {poster}
    <View style={styles.column}>
      <View style={styles.top}>
        <View style={styles.texts} aria-hidden>
          {children}
        </View>
        {tick}
      </View>
      <View style={styles.bottom}>{bottom}</View>
    </View>
  </View>
);

interface PosterProps {
  /** Whether platforms have the title. Then the poster shows them, otherwise the title's page. */
  hasPlatforms: boolean;
  toPlatforms: () => void;
  toPage: () => void;
  hasTrailer?: boolean;
  children: ReactNode;
}

export const PosterButton = ({hasPlatforms, toPlatforms, toPage, hasTrailer, children}: PosterProps) => (
  <OpacityTouchable
    label={getString('Episode.svod.title')}
    // The row has other ways to the page.
    aria-hidden={!hasPlatforms}
    focusable={hasPlatforms}
    onPress={hasPlatforms ? toPlatforms : toPage}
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

interface OptionsProps {
  of: string;
  onPress: () => void;
  children?: ReactNode;
}

/** Opens what else can be done with the title. */
export const OptionsButton = ({of, onPress, children}: OptionsProps) => (
  <OpacityTouchable
    label={`${getString('Show.options')}: ${of}`}
    onPress={onPress}
    hitSlop={10}
    style={styles.options}
  >
    {children}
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
  column: {flex: 1, marginLeft: TEXT_GAP, justifyContent: 'space-between', pointerEvents: 'box-none'},
  top: {flexDirection: 'row', alignItems: 'flex-start', pointerEvents: 'box-none'},
  texts: {flex: 1, gap: 2, marginRight: TEXT_GAP, pointerEvents: 'box-none'},
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 27,
    marginTop: 2,
    pointerEvents: 'box-none',
  },
  options: {flexDirection: 'row', alignItems: 'center', gap: 10, marginLeft: 'auto', paddingLeft: 8},
});
