import {StyleSheet} from 'react-native';
import {Path, Svg} from '#/app/platform/svg';
import {Colors} from '#/app/theme/colors';
import {type IconName, shapes} from './shapes';

export {Logo} from './Logo';
export type {IconName} from './shapes';

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
  /** The filled variant for selected things, where the icon has one. */
  isFilled?: boolean;
}

/** An icon. Screen readers don't see it: the control around it has the label. */
export function Icon({name, size = 24, color = Colors.text, isFilled = false}: IconProps) {
  const shape = shapes[name];
  const {line, area} = (isFilled && shape.filled) || shape;
  const pen = {stroke: color, strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round'} as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={styles.icon} aria-hidden>
      {area && <Path d={area} fill={color} fillRule="evenodd" {...pen} />}
      {line && <Path d={line} fill="none" {...pen} />}
    </Svg>
  );
}

// In a browser, a long text beside it would shrink it.
const styles = StyleSheet.create({icon: {flexShrink: 0}});
