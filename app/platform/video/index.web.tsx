import {type SyntheticEvent, useEffect, useEffectEvent, useRef} from 'react';
import {pageOf, readReport} from './pages';
import type {VideoProps, VideoReport} from './types';

export type * from './types';

const filling = {width: '100%', height: '100%', border: 0, background: 'black'};

export function Video({source, from, label, onReport}: VideoProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const listen = useEffectEvent(({source: sender, data}: MessageEvent) => {
    const report = sender === frame.current?.contentWindow && readReport(data);
    if (report) onReport(report);
  });
  useEffect(() => {
    globalThis.addEventListener?.('message', listen);
    return () => globalThis.removeEventListener?.('message', listen);
  }, []);

  const video = useRef<HTMLVideoElement>(null);
  const measure = useEffectEvent(() => {
    if (video.current)
      onReport({state: document.fullscreenElement === video.current ? 'enlarged' : 'reduced'});
  });
  useEffect(() => {
    globalThis.document?.addEventListener('fullscreenchange', measure);
    return () => globalThis.document?.removeEventListener('fullscreenchange', measure);
  }, []);

  if ('host' in source) {
    return (
      <iframe
        ref={frame}
        title={label}
        srcDoc={pageOf(source, from)}
        // Otherwise the host's script could read what the app keeps.
        sandbox="allow-scripts"
        allow="autoplay; fullscreen"
        style={filling}
      />
    );
  }
  const tell =
    (state: VideoReport['state']) =>
    ({currentTarget}: SyntheticEvent<HTMLVideoElement>) =>
      onReport({state, seconds: currentTarget.currentTime});
  return (
    // biome-ignore lint/a11y/useMediaCaption: the hosts put the subtitles into the picture
    <video
      ref={video}
      aria-label={label}
      // Browsers play no streams, but the host has a file too.
      src={`${source.stream.replace('manifest/video.m3u8', 'downloads/default.mp4')}#t=${from}`}
      poster={source.picture}
      autoPlay
      controls
      onCanPlay={tell('ready')}
      onPlaying={tell('playing')}
      onPause={tell('paused')}
      onEnded={tell('ended')}
      onError={tell('failed')}
      style={filling}
    />
  );
}
