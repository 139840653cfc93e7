import {type CSSProperties, type SyntheticEvent, useRef} from 'react';
import type {ImageProps} from './types';

export type * from './types';

/** A picture as a plain `img`: lists draw hundreds of them, and packages wrap each in several elements. */
export function Image({source, preview, contentFit, blurRadius, label, onLoad, onError, testID}: ImageProps) {
  const asked = useRef(0);
  function show({currentTarget: image}: SyntheticEvent<HTMLImageElement>) {
    // Cached pictures don't fade in, since animating hundreds of them is slow.
    if (performance.now() - asked.current > 150) image.animate([{opacity: 0}, {opacity: 1}], 150);
    onLoad({width: image.naturalWidth, height: image.naturalHeight});
  }
  const fill: CSSProperties = {
    position: 'absolute',
    // A blur takes the edges away.
    inset: -blurRadius,
    width: `calc(100% + ${2 * blurRadius}px)`,
    height: `calc(100% + ${2 * blurRadius}px)`,
    objectFit: contentFit,
    // As strong as on phones.
    filter: blurRadius ? `blur(${blurRadius / 2}px)` : undefined,
  };
  return (
    <>
      {preview && <img src={preview} alt="" draggable={false} style={fill} />}
      <img
        key={source}
        ref={() => {
          asked.current = performance.now();
        }}
        src={source}
        alt={label}
        draggable={false}
        data-testid={testID}
        onLoad={show}
        onError={onError}
        style={fill}
      />
    </>
  );
}
