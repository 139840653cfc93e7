import {useEffect, useEffectEvent, useRef} from 'react';
import {hear, pageOf} from './markup';
import type {WebPageProps} from './types';

export type * from './types';

export function WebPage(props: WebPageProps) {
  const {label, source, onLink} = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const listen = useEffectEvent(({source: from, data}: MessageEvent) => {
    if (from !== frame.current?.contentWindow) return;
    // A touch or a key within a frame counts for the pages around it.
    const isTouched = document.activeElement === frame.current && navigator.userActivation?.isActive;
    hear(data, {...props, onLink: isTouched ? onLink : undefined});
  });
  useEffect(() => {
    globalThis.addEventListener?.('message', listen);
    return () => globalThis.removeEventListener?.('message', listen);
  }, []);
  return (
    <iframe
      ref={frame}
      title={label}
      style={{width: '100%', height: '100%', border: 0}}
      // Markup would otherwise be part of the app, with all that it may read.
      {...('markup' in source
        ? {srcDoc: pageOf(source.markup), sandbox: 'allow-scripts'}
        : {src: source.address, allowFullScreen: true})}
    />
  );
}
