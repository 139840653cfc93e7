import {StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from './colors';

export const Corners = {
  /** Tags, logos, what lies in a row. */
  small: 4,
  /** Pictures, cards, buttons, fields. */
  medium: 8,
  /** Sheets, dialogs and all that floats. */
  large: 14,
  /** Circles, and bars with round ends. */
  round: 999,
} as const;

/** The look of everything that floats over a page: `box: {...floating, borderRadius: Corners.large}`. */
export const floating = {
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: Colors.line,
  boxShadow: '0 8px 24px rgba(0, 0, 0, 0.4)',
} as const;

/**
 * A gradient from the left to the right, as a style: a component would measure every row of a list.
 *
 * Workaround until React Native drops `experimental_`: both names.
 */
export function sideways(from: string, to: string): ViewStyle {
  const image = `linear-gradient(90deg, ${from}, ${to})`;
  return {experimental_backgroundImage: image, backgroundImage: image} as ViewStyle;
}
