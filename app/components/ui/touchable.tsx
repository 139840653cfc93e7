import type {Ref} from 'react';
import {StyleSheet, TouchableOpacity, type TouchableOpacityProps, type View} from 'react-native';
import {screenReader} from '#/app/platform/screenReader';
import {countTap, unlessSecond} from '#/app/services/secondTap';
import {Icon, type IconName} from './icon';

/** What it is besides a button, `accessibilityRole` says: phones don't hear of a `role`. */
export interface TouchableProps extends Omit<TouchableOpacityProps, 'accessibilityLabel' | 'role'> {
  /** What a screen reader calls it. */
  label: string;
  /** For what may take itself back by a second tap, or let something else slide under the finger. */
  countsOnce?: boolean;
  ref?: Ref<View>;
}

/** A control that dims while it is pressed. Nearly every one of the app is made of it. */
export const OpacityTouchable = ({
  label,
  activeOpacity = 0.7,
  countsOnce = false,
  onPress,
  ...props
}: TouchableProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    activeOpacity={activeOpacity}
    onPress={unlessSecond(
      onPress &&
        (event => {
          if (countsOnce) countTap();
          screenReader.pressed(event);
          onPress(event);
        }),
    )}
    {...props}
  />
);

interface IconButtonProps extends TouchableProps {
  icon: IconName;
  size?: number;
  color?: string;
  isFilled?: boolean;
}

/** A button that is a lone icon. However small, it can be hit as easily as a finger is wide. */
export function IconButton({icon, size = 24, color, isFilled, style, ...props}: IconButtonProps) {
  return (
    <OpacityTouchable
      hitSlop={Math.max(0, (44 - size) / 2)}
      style={[style, props.disabled && styles.disabled]}
      {...props}
    >
      <Icon name={icon} size={size} color={color} isFilled={isFilled} />
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({disabled: {opacity: 0.5}});
