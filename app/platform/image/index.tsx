import {Image as CachedImage} from 'expo-image';
import {StyleSheet} from 'react-native';
import type {ImageProps} from './types';

export type * from './types';

/** Fills its parent. Pictures that were shown before come from the device. */
export const Image = ({source, edition, preview, contentFit, label, onLoad, ...props}: ImageProps) => (
  <CachedImage
    source={{uri: source, cacheKey: edition ? `${source} ${edition}` : undefined}}
    // A view that is used again for another picture forgets its own at once.
    recyclingKey={source}
    placeholder={preview}
    placeholderContentFit={contentFit}
    contentFit={contentFit}
    transition={150}
    accessible={label !== ''}
    accessibilityLabel={label}
    onLoad={({source: size}) => onLoad(size)}
    style={StyleSheet.absoluteFill}
    {...props}
  />
);
