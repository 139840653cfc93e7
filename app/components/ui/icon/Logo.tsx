/*
 * Draws the mark as two paths on a grid of 640 by 640, scaled to `size`. `color` paints the large
 * shape and `accent` the small block at the upper right, each with its rounded edge.
 */
import {Path, Svg} from '#/app/platform/svg';
import {Colors} from '#/app/theme/colors';

interface LogoProps {
  size?: number;
  color?: string;
  accent?: string;
}

/** The mark of `assets/logo/mark.svg`, from which the app's icons are drawn too. */
export const Logo = ({size = 64, color = Colors.text, accent = Colors.navBar}: LogoProps) => (
  <Svg width={size} height={size} viewBox="0 0 640 640" role="img" aria-label="Tellvantis">
    <Path
      d="M78 78h290v472l-50-46-50 46V182H78z"
      fill={color}
      stroke={color}
      strokeWidth={36}
      strokeLinejoin="round"
    />
    <Path d="M442 78h120v104H442z" fill={accent} stroke={accent} strokeWidth={36} strokeLinejoin="round" />
  </Svg>
);
