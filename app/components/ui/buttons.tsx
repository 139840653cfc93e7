import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {platformKind} from '#/app/platform/kind';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {
  TextBold,
  TextItalic,
  TextLight,
  TextMedium,
  TextRegular,
  TextSemiBold,
  type Weight,
} from '#/app/theme/typography';
import {Icon, type IconName} from './icon';
import {ActivitySpinner} from './spinner';
import {SuccessCheck} from './successCheck';
import {OpacityTouchable} from './touchable';

const isAndroid = platformKind === 'android';
export const BUTTON_RADIUS = isAndroid ? 2 : 8;

const captions = {
  regular: TextRegular,
  medium: TextMedium,
  semibold: TextSemiBold,
  bold: TextBold,
  light: TextLight,
  italic: TextItalic,
} satisfies Record<Weight, unknown>;

interface ButtonProps {
  /** The caption, and what a screen reader says. */
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** The wide dark button at the end of a list or a page. */
export const ButtonLarge = (props: ButtonProps) => (
  <PlainButton height={44} color={Colors.text} fontSize={16} {...props} />
);
/** The low one, for what matters less. */
export const Button = (props: ButtonProps) => (
  <PlainButton height={28} color={Colors.lightText} fontSize={13} {...props} />
);

function PlainButton(props: ButtonProps & {height: number; color: string; fontSize: number}) {
  const {title, onPress, style, textStyle, testID, height, color, fontSize} = props;
  return (
    <OpacityTouchable
      label={title}
      onPress={onPress}
      testID={testID}
      hitSlop={(44 - height) / 2}
      style={[styles.frame, styles.apart, {minHeight: height}, style]}
    >
      <TextRegular color={color} fontSize={fontSize} textAlign="center" moreStyle={textStyle}>
        {title}
      </TextRegular>
    </OpacityTouchable>
  );
}

interface ButtonStandardProps extends ButtonProps {
  font?: Weight;
  backgroundColor?: string;
  /** Of the caption, the icon and the spinner. */
  textColor?: string;
  icon?: IconName;
  /** The icon stands before the caption instead of after it. */
  leftIcon?: boolean;
  disabled?: boolean;
  /** What it started still runs: a spinner takes the place of the caption, and presses wait. */
  submitting?: boolean;
}

/** The button of forms and dialogs. */
export function ButtonStandard({
  title,
  onPress,
  font = 'regular',
  backgroundColor = Colors.darkGrey,
  textColor = backgroundColor === 'white' ? Colors.darkNavBar : Colors.lightText,
  icon,
  leftIcon = false,
  disabled = false,
  submitting = false,
  style,
  textStyle,
  testID,
}: ButtonStandardProps) {
  const Caption = captions[font];
  return (
    <OpacityTouchable
      label={title}
      onPress={onPress}
      disabled={disabled || submitting}
      aria-busy={submitting}
      activeOpacity={0.6}
      testID={testID}
      hitSlop={4}
      style={[styles.frame, styles.standard, {backgroundColor}, style, disabled && styles.disabled]}
    >
      {/* Its size stays, whatever it shows. */}
      <View style={[styles.caption, leftIcon && styles.reversed, submitting && styles.unseen]}>
        <Caption color={textColor} fontSize={14} textAlign="center" moreStyle={[styles.words, textStyle]}>
          {title}
        </Caption>
        {icon && <Icon name={icon} size={16} color={textColor} />}
      </View>
      {submitting && (
        <View style={styles.spinner}>
          <ActivitySpinner color={textColor} />
        </View>
      )}
    </OpacityTouchable>
  );
}

interface ActionButtonProps {
  icon: IconName;
  isFilled?: boolean;
  /** What a screen reader says; the title, when there is one. */
  label: string;
  title?: string;
  color?: string;
  onPress?: () => void;
  /** For the moment after its action: a tick draws itself in the icon's place. */
  animating?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One of the icons in a row under a title's picture. */
export function ActionButton({
  icon,
  isFilled,
  label,
  title,
  color,
  onPress,
  animating,
  style,
  testID,
}: ActionButtonProps) {
  return (
    <OpacityTouchable
      label={label}
      onPress={onPress}
      disabled={!onPress}
      testID={testID}
      style={styles.action}
    >
      <View style={[styles.actionBox, style]}>
        {animating ? (
          <SuccessCheck size={24} color={color} />
        ) : (
          <Icon name={icon} color={color} isFilled={isFilled} />
        )}
      </View>
      {title && (
        <TextRegular fontSize={12} lineHeight={18} textAlign="center" moreStyle={styles.actionTitle}>
          {title}
        </TextRegular>
      )}
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: BUTTON_RADIUS,
    backgroundColor: Colors.darkGrey,
  },
  apart: {marginBottom: 10},
  standard: {minHeight: 36},
  caption: {flexDirection: 'row', alignItems: 'center', gap: 10},
  reversed: {flexDirection: 'row-reverse'},
  words: {flexShrink: 1},
  unseen: {opacity: 0},
  spinner: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
  disabled: {opacity: 0.5},
  action: {minWidth: 48, marginRight: MARGIN - 4},
  actionBox: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  actionTitle: {marginHorizontal: MARGIN / 2},
});
