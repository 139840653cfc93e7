import {useSyncExternalStore} from 'react';
import {Dimensions, type StyleProp, StyleSheet, Text, type TextProps, type TextStyle} from 'react-native';
import {loadFonts} from '#/app/platform/fonts';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {getWindowHeight, getWindowWidth} from './layout';

loadFonts();

export type Weight = 'regular' | 'medium' | 'semibold' | 'bold' | 'light' | 'italic';

const isIos = platformKind === 'ios';
const isTablet = DeviceConfig.isTablet();

/** iPhones use the system font; Android gets Roboto as files, since makers have different fonts. */
const faces: Record<Weight, TextStyle> = DeviceConfig.hasSystemFace()
  ? {
      regular: {fontWeight: '400'},
      medium: {fontWeight: '500'},
      semibold: {fontWeight: '600'},
      bold: {fontWeight: '700'},
      light: {fontWeight: '300'},
      italic: {fontStyle: 'italic'},
    }
  : {
      regular: {fontFamily: 'Roboto-Regular'},
      medium: {fontFamily: 'Roboto-Medium'},
      semibold: {fontFamily: 'Roboto-SemiBold'},
      bold: {fontFamily: 'Roboto-Bold'},
      light: {fontFamily: 'Roboto-Light'},
      italic: {fontFamily: 'Roboto-Italic'},
    };

/** The font of a weight, for texts that don't use the components below. */
export const faceOf = (weight: Weight = 'regular'): TextStyle => faces[weight];

/** The fonts of articles: Mulish for text, Montserrat for headings. */
export const ArticleFaces = {
  REGULAR: 'Mulish-Regular',
  ITALIC: 'Mulish-Italic',
  MEDIUM: 'Mulish-Medium',
  LIGHT: 'Mulish-Light',
  LIGHT_ITALIC: 'Mulish-LightItalic',
  BOLD: 'Mulish-Bold',
  SEMIBOLD: 'Mulish-SemiBold',
  HEADING: 'Montserrat-Regular',
  HEADING_MEDIUM: 'Montserrat-Medium',
  HEADING_BOLD: 'Montserrat-Bold',
} as const;

/** Titles of dialogs and captions of buttons are in capitals on Android. */
export const toUpperCase = (text: string) => (isIos ? text : text.toUpperCase());

/** Scales a size drawn for a phone 375 points wide to this window. */
export function normalize(size: number, width = getWindowWidth(), height = getWindowHeight()): number {
  // Never smaller than designed, on small tablets and beside another app.
  if (isTablet) return Math.round(size * Math.max(1, (width * 1.1) / (height > width ? 768 : 1024)));
  const factor = width / 375;
  return factor === 1 ? Math.round(size) : Math.round(size * factor) - 0.3;
}

/** What the sizes of all texts follow: the window, and the member's text size in steps from -3 to 3. */
let scale = {window: Dimensions.get('window'), step: 0};
const followers = new Set<() => void>();
const follow = (follower: () => void) => {
  followers.add(follower);
  return () => void followers.delete(follower);
};
function rescale(change: Partial<typeof scale>) {
  scale = {...scale, ...change};
  for (const follower of followers) follower();
}
Dimensions.addEventListener('change', ({window}) => rescale({window}));

const getScale = () => scale;
export const getAccessibilityTextValue = () => scale.step;
export const setAccessibilityTextValue = (step: number): void => rescale({step});
export const useTextSize = () =>
  useSyncExternalStore(follow, getAccessibilityTextValue, getAccessibilityTextValue);

interface AppTextProps extends Omit<TextProps, 'style'> {
  color?: string;
  /** Design sizes; scaled to the window and to the member's text size. */
  fontSize?: number;
  lineHeight?: number;
  textAlign?: TextStyle['textAlign'];
  /** All else. Sizes in it are scaled too. */
  moreStyle?: StyleProp<TextStyle>;
  /** For counters and other text that has no room to grow. */
  noResize?: boolean;
}

/** A hook instead of a component, to save a layer under each of thousands of texts. */
function useText(weight: Weight, props: AppTextProps) {
  const {
    color = 'white',
    fontSize = 0,
    lineHeight = 0,
    textAlign = 'left',
    noResize,
    moreStyle,
    ...rest
  } = props;
  // One subscription for both, since a list has hundreds of texts.
  const {window, step} = useSyncExternalStore(follow, getScale, getScale);
  const grown = noResize ? 0 : step;
  const more: TextStyle = StyleSheet.flatten(moreStyle) ?? {};
  const size = more.fontSize || fontSize;
  const line = more.lineHeight || lineHeight;
  const sizes: TextStyle = {
    fontSize: size && size + grown > 0 ? normalize(size + grown, window.width, window.height) : undefined,
    // Line height grows faster than the font, and never shrinks.
    lineHeight: line ? normalize(line + 2 * Math.max(grown, 0), window.width, window.height) : undefined,
  };
  return (
    <Text
      allowFontScaling={!noResize}
      textBreakStrategy="simple"
      style={[faces[weight], {color, textAlign}, more, sizes]}
      {...rest}
    />
  );
}

export const TextRegular = (props: AppTextProps) => useText('regular', props);
export const TextMedium = (props: AppTextProps) => useText('medium', props);
export const TextSemiBold = (props: AppTextProps) => useText('semibold', props);
export const TextBold = (props: AppTextProps) => useText('bold', props);
export const TextLight = (props: AppTextProps) => useText('light', props);
export const TextItalic = (props: AppTextProps) => useText('italic', props);
