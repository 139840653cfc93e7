/*
 * Shows the platform's activity indicator, small and in the theme's text colour unless the caller
 * asks for something else.
 */
import {ActivityIndicator} from 'react-native';
import {Colors} from '#/app/theme/colors';

interface ActivitySpinnerProps {
  animating?: boolean;
  color?: string;
  big?: boolean;
}

export const ActivitySpinner = ({
  animating = true,
  color = Colors.text,
  big = false,
}: ActivitySpinnerProps) => (
  <ActivityIndicator animating={animating} color={color} size={big ? 'large' : 'small'} />
);
