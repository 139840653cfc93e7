import {Image as CachedImage} from 'expo-image';
import {PixelRatio, StyleSheet} from 'react-native';
import {platformKind} from '../kind';
import type {ImageProps} from './types';

export type * from './types';

/** A picture that fills its parent. Those that were shown before come from the device. */
export const Image = ({
  source,
  edition,
  preview,
  contentFit,
  blurRadius,
  label,
  onLoad,
  ...props
}: ImageProps) => (
  <CachedImage
    source={{uri: source, cacheKey: edition ? `${source} ${edition}` : undefined}}
    // A recycled view must not show its former picture.
    recyclingKey={source}
    placeholder={preview}
    placeholderContentFit={contentFit}
    contentFit={contentFit}
    transition={150}
    // iOS counts it in the picture's pixels instead of points.
    blurRadius={platformKind === 'ios' ? blurRadius * PixelRatio.get() : blurRadius}
    accessible={label !== ''}
    accessibilityLabel={label}
    onLoad={({source: size}) => onLoad(size)}
    style={StyleSheet.absoluteFill}
    {...props}
  />
);
