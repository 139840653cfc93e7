import {type ReactElement, useState} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {platformKind} from '#/app/platform/kind';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {type Font, TextBody, TextDetail, TextLabel, TextName, useHasLargeText} from '#/app/theme/typography';
import {Icon, type IconName} from './icon';
import {ActivitySpinner} from './spinner';
import {SuccessCheck} from './successCheck';
import {OpacityTouchable} from './touchable';

export const BUTTON_RADIUS = platformKind === 'android' ? Corners.small : Corners.medium;

interface ButtonProps {
  /** The caption, and what a screen reader says. */
  title: string;
  /** While a promise that it returns is pending, the button is busy and can't be pressed. */
  onPress: () => unknown;
  font?: Font;
  /** How the caption is written. */
  Caption?: typeof TextBody;
  /** At least: a long caption takes several lines. */
  height?: number;
  backgroundColor?: string;
  /** The colour of caption, icon and spinner. By default it suits the background. */
  textColor?: string;
  icon?: IconName;
  /** The icon stands before the caption instead of after it. */
  leftIcon?: boolean;
  disabled?: boolean;
  /** For one that gives its place to what it brings: a second tap opens none of that. */
  countsOnce?: boolean;
  /** Busy for a reason of the caller's: shows a spinner instead of the caption. */
  submitting?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** The app's button: grey, or in the colour that it is given. */
export function ButtonStandard({
  title,
  onPress,
  font = 'regular',
  Caption = TextBody,
  height = 36,
  backgroundColor = Colors.darkGrey,
  textColor = inks[backgroundColor] ?? Colors.text,
  icon,
  leftIcon = false,
  disabled = false,
  countsOnce,
  submitting = false,
  style,
  textStyle,
  testID,
}: ButtonProps) {
  const [isWaiting, setIsWaiting] = useState(false);
  const isBusy = submitting || isWaiting;
  async function press() {
    const outcome = onPress();
    if (!(outcome instanceof Promise)) return;
    setIsWaiting(true);
    await outcome.finally(() => setIsWaiting(false));
  }
  return (
    <OpacityTouchable
      label={title}
      countsOnce={countsOnce}
      onPress={press}
      disabled={disabled || isBusy}
      aria-busy={isBusy}
      activeOpacity={0.6}
      testID={testID}
      hitSlop={Math.max(0, (44 - height) / 2)}
      style={[styles.frame, {minHeight: height, backgroundColor}, style, disabled && styles.disabled]}
    >
      {/* Its size stays, whatever it shows. */}
      <View style={[styles.caption, leftIcon && styles.reversed, isBusy && styles.unseen]}>
        <Caption color={textColor} font={font} textAlign="center" moreStyle={[styles.words, textStyle]}>
          {title}
        </Caption>
        {icon && <Icon name={icon} size={16} color={textColor} />}
      </View>
      {isBusy && (
        <View style={styles.spinner}>
          <ActivitySpinner color={textColor} />
        </View>
      )}
    </OpacityTouchable>
  );
}
const inks: Record<string, string> = {[Colors.white]: Colors.darkNavBar, [Colors.darkGrey]: Colors.lightText};

/** The high button, at the end of a list or a page. */
export const ButtonLarge = ({style, ...props}: ButtonProps) => (
  <ButtonStandard
    height={44}
    Caption={TextName}
    textColor={Colors.text}
    {...props}
    style={[styles.apart, style]}
  />
);

/** The low button, for what matters less. */
export const Button = ({style, ...props}: ButtonProps) => (
  <ButtonStandard height={28} Caption={TextLabel} {...props} style={[styles.apart, style]} />
);

interface ActionButtonProps {
  /** An icon, or a picture that fills the box, such as a platform's logo. */
  icon: IconName | ReactElement;
  /** What it stands for is so: the show is a favorite, the episode was watched. */
  isFilled?: boolean;
  color?: string;
  onPress?: () => void;
  /** Shows a tick that draws itself instead of the icon. */
  animating?: boolean;
}
/** For screen readers. Needed where there is no title. */
type Named = {title: string; label?: string} | {title?: undefined; label: string};

/**
 * An icon button in the row under a title's picture. The second tap of a double tap would take back what the first did.
 */
export function ActionButton({
  icon,
  isFilled,
  title,
  label = title ?? '',
  color,
  onPress,
  animating,
}: ActionButtonProps & Named) {
  const isLarge = useHasLargeText();
  return (
    <OpacityTouchable
      label={label}
      countsOnce
      onPress={() => onPress?.()}
      disabled={!onPress}
      aria-selected={isFilled}
      style={styles.action}
    >
      <View style={[styles.actionBox, typeof icon === 'string' && styles.ground, isFilled && styles.on]}>
        {animating ? (
          <SuccessCheck size={24} color={color} />
        ) : typeof icon === 'string' ? (
          <Icon name={icon} color={color} isFilled={isFilled} />
        ) : (
          icon
        )}
      </View>
      {title && (
        <TextDetail color={Colors.text} textAlign="center" moreStyle={!isLarge && styles.actionTitle}>
          {title}
        </TextDetail>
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
  },
  apart: {marginBottom: 10},
  caption: {flexDirection: 'row', alignItems: 'center', gap: 10},
  reversed: {flexDirection: 'row-reverse'},
  words: {flexShrink: 1},
  unseen: {opacity: 0},
  spinner: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
  disabled: {opacity: 0.5},
  action: {minWidth: 52, alignItems: 'center'},
  actionBox: {
    width: 52,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.small,
  },
  ground: {backgroundColor: Colors.raised},
  on: {backgroundColor: Colors.darkNavBar},
  // It may be wider than the button.
  actionTitle: {marginHorizontal: -3},
});
