import {Dimensions, type StyleProp, StyleSheet, Text, type TextProps, type TextStyle} from 'react-native';
import {loadFonts} from '#/app/platform/fonts';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {unlessSecond} from '#/app/services/secondTap';
import {createValue, useValue} from '#/app/value';
import {Colors} from './colors';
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
export type Font = Weight | (typeof ArticleFaces)[keyof typeof ArticleFaces];

/** A font as a style, for texts that don't use the components below. */
export const faceOf = (font: Font = 'regular'): TextStyle =>
  font in faces ? faces[font as Weight] : {fontFamily: font};

export interface TextRole {
  font: Font;
  fontSize: number;
  lineHeight: number;
  color?: string;
}

/** What texts are for, and how they look on a phone 375 points wide. Each has its component below. */
export const textRoles = {
  hero: {font: 'semibold', fontSize: 28, lineHeight: 34},
  title: {font: 'semibold', fontSize: 24, lineHeight: 30},
  heading: {font: 'medium', fontSize: 18, lineHeight: 24},
  name: {font: 'semibold', fontSize: 16, lineHeight: 20},
  body: {font: 'regular', fontSize: 14, lineHeight: 19},
  label: {font: 'medium', fontSize: 13, lineHeight: 17},
  detail: {font: 'regular', fontSize: 12, lineHeight: 16, color: Colors.greyText},
  small: {font: 'regular', fontSize: 11, lineHeight: 14, color: Colors.greyText},
} as const satisfies Record<string, TextRole>;

/** Titles of dialogs and captions of buttons are in capitals on Android. */
export const toUpperCase = (text: string) => (isIos ? text : text.toUpperCase());

/**
 * Scales a size drawn for a phone 375 points wide to a larger window. A smaller one has the same letters, and fewer.
 */
export function normalize(size: number, width = getWindowWidth(), height = getWindowHeight()): number {
  // Never smaller than designed, on small tablets and beside another app. An unfolded phone has the window of a tablet.
  if (isTablet || Math.min(width, height) >= 600)
    return Math.round(size * Math.max(1, (width * 1.1) / (height > width ? 768 : 1024)));
  const factor = width / 375;
  return factor <= 1 ? Math.round(size) : Math.max(size, Math.round(size * factor) - 0.3);
}

/**
 * The phone enlarges all texts alike. This part of a size lets large letters grow by as many points as those of a name,
 * so that their words stay whole.
 */
const ease = (size: number, fontScale: number) =>
  (1 + Math.max(0, fontScale - 1) * Math.min(1, textRoles.name.fontSize / size)) / Math.max(1, fontScale);

/** What the sizes of all texts follow: the window, and the member's text size in steps from -3 to 3. */
const scale = createValue({window: Dimensions.get('window'), step: 0});
Dimensions.addEventListener('change', ({window}) => scale.set({...scale.get(), window}));

export const setAccessibilityTextValue = (step: number) => scale.set({...scale.get(), step});
export const useTextSize = () => useValue(scale, ({step}) => step);

/** Whether texts are larger than designed, by the app's setting or the phone's. Then they need more lines. */
export function useHasLargeText() {
  const {window, step} = useValue(scale);
  return step > 0 || window.fontScale > 1;
}

/** The height of one line of each role together, for rows whose height must be known before they are drawn. */
export function useLinesHeight(roles: readonly TextRole[]): number {
  const {window, step} = useValue(scale);
  const grown = 2 * Math.max(step, 0);
  const lines = roles.map(
    ({fontSize, lineHeight}) =>
      ease(fontSize, window.fontScale) * normalize(lineHeight + grown, window.width, window.height),
  );
  return window.fontScale * lines.reduce((sum, line) => sum + line, 0);
}

/** The style of what is typed into a text field. */
export function useFieldText(): TextStyle {
  const {window, step} = useValue(scale);
  const size = textRoles.name.fontSize + step;
  // Browsers draw a frame around the field in use.
  const frameless = {outlineStyle: 'solid', outlineWidth: 0} as const;
  return {...faces.regular, ...frameless, fontSize: normalize(size, window.width, window.height)};
}

export interface AppTextProps extends Omit<TextProps, 'style'> {
  color?: string;
  font?: Font;
  textAlign?: TextStyle['textAlign'];
  /** All else. Sizes in it are scaled too. */
  moreStyle?: StyleProp<TextStyle>;
  /** For counters and other text that has no room to grow. */
  noResize?: boolean;
}

/** Draws a text in its role. A hook instead of a component saves a layer under each of thousands of texts. */
export function useText(role: TextRole, props: AppTextProps) {
  const {font, color, textAlign = 'left', noResize, moreStyle, onPress, ...rest} = props;
  // One subscription for both, since a list has hundreds of texts.
  const {window, step} = useValue(scale);
  const grown = noResize ? 0 : step;
  const more: TextStyle = StyleSheet.flatten(moreStyle) ?? {};
  const size = more.fontSize || role.fontSize;
  const line = more.lineHeight || role.lineHeight;
  const part = noResize ? 1 : ease(size, window.fontScale);
  const sizes: TextStyle = {
    fontSize: part * normalize(size + grown, window.width, window.height),
    // Line height grows faster than the font, and never shrinks.
    lineHeight: part * normalize(line + 2 * Math.max(grown, 0), window.width, window.height),
  };
  return (
    <Text
      allowFontScaling={!noResize}
      textBreakStrategy="simple"
      style={[faceOf(font ?? role.font), {color: color ?? role.color ?? Colors.text, textAlign}, more, sizes]}
      onPress={unlessSecond(onPress)}
      {...rest}
    />
  );
}

/** Some words of a text in another font or colour. All else is as around them. */
export const TextPart = ({
  font,
  color,
  style,
  onPress,
  ...props
}: {font?: Font; color?: string} & TextProps) => (
  <Text
    style={[font && faceOf(font), color !== undefined && {color}, style]}
    onPress={unlessSecond(onPress)}
    {...props}
  />
);

/** The text that a page opens with: a welcome, one great figure. */
export const TextHero = (props: AppTextProps) => useText(textRoles.hero, props);
/** A page's own name, on its picture or over an article. */
export const TextTitle = (props: AppTextProps) => useText(textRoles.title, props);
/** The heading of a section, a sheet, a dialog. */
export const TextHeading = (props: AppTextProps) => useText(textRoles.heading, props);
/** The name of a row, a card, a choice. */
export const TextName = (props: AppTextProps) => useText(textRoles.name, props);
/** A text to read: a description, a comment, a message. */
export const TextBody = (props: AppTextProps) => useText(textRoles.body, props);
const tallBody = {...textRoles.body, lineHeight: 23};
/** A body with emoji, whose upper edge iPhones would cut. */
export const TextTallBody = (props: AppTextProps) => useText(tallBody, props);
/** The label of a tab, a tag, a small button. */
export const TextLabel = (props: AppTextProps) => useText(textRoles.label, props);
/** A grey line below a name: a date, a count. */
export const TextDetail = (props: AppTextProps) => useText(textRoles.detail, props);
/** Small grey text, for what only some look for. With `noResize` also for numbers in badges. */
export const TextSmall = (props: AppTextProps) => useText(textRoles.small, props);
