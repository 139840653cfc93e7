import type * as Package from 'react-native-svg';

/** The browser's own elements: lists draw hundreds of icons, and the package wraps each in several components. */
export const Svg = 'svg' as unknown as typeof Package.Svg;
export const Path = 'path' as unknown as typeof Package.Path;
