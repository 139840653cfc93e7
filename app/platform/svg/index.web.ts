import type * as Package from 'react-native-svg';

/**
 * Workaround until react-native-svg draws plain elements: it wraps each of a list's hundreds of icons several times.
 */
export const Svg = 'svg' as unknown as typeof Package.Svg;
export const Path = 'path' as unknown as typeof Package.Path;
