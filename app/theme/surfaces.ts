import {StyleSheet} from 'react-native';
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

/** For everything that floats over a page: `box: {...floating, borderRadius: Corners.large}`. */
export const floating = {
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: Colors.line,
  boxShadow: '0 8px 24px rgba(0, 0, 0, 0.4)',
} as const;
