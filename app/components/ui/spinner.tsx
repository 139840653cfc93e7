import {ActivityIndicator} from 'react-native';

interface ActivitySpinnerProps {
  animating?: boolean;
  color?: string;
  big?: boolean;
}

export const ActivitySpinner = ({animating = true, color = 'white', big = false}: ActivitySpinnerProps) => (
  <ActivityIndicator animating={animating} color={color} size={big ? 'large' : 'small'} />
);
