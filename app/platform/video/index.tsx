import {useEventListener} from 'expo';
import {useVideoPlayer, VideoView} from 'expo-video';
import {useEffect, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';
import {onBack} from '../back';
import {frameScript, pageOf, readReport} from './pages';
import type {VideoProps, VideoSource} from './types';

export type * from './types';

type Of<K extends PropertyKey> = Omit<VideoProps, 'source'> & {
  source: Extract<VideoSource, Record<K, unknown>>;
};

/** A video that fills what it stands in, and can fill the screen. */
export const Video = ({source, ...props}: VideoProps) =>
  'stream' in source ? <Stream source={source} {...props} /> : <Hosted source={source} {...props} />;

function Hosted({source, from, label, onReport}: Of<'host'>) {
  const page = useRef<WebView>(null);
  const [isEnlarged, setIsEnlarged] = useState(false);
  // Android's back would otherwise leave the screen below.
  useEffect(() => {
    if (isEnlarged) return onBack(() => page.current?.injectJavaScript('document.exitFullscreen(); true;'));
  }, [isEnlarged]);
  return (
    <WebView
      ref={page}
      // The hosts refuse pages without a site.
      source={{html: pageOf(source, from), baseUrl: source.site}}
      onMessage={({nativeEvent}) => {
        const report = readReport(nativeEvent.data);
        if (!report) return;
        if (report.state === 'enlarged' || report.state === 'reduced')
          setIsEnlarged(report.state === 'enlarged');
        onReport(report);
      }}
      injectedJavaScript={frameScript}
      injectedJavaScriptForMainFrameOnly={false}
      // The player's links would replace it.
      onShouldStartLoadWithRequest={({url, isTopFrame}) =>
        isTopFrame === false || url.startsWith('about:') || url === new URL(source.site).href
      }
      setSupportMultipleWindows={false}
      originWhitelist={['*']}
      scrollEnabled={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      accessibilityLabel={label}
      style={styles.ground}
    />
  );
}

function Stream({source, from, label, onReport}: Of<'stream'>) {
  const player = useVideoPlayer(source.stream, created => {
    created.currentTime = from;
    created.play();
  });
  useEventListener(player, 'statusChange', ({status}) => {
    if (status === 'readyToPlay') onReport({state: 'ready'});
    if (status === 'error') onReport({state: 'failed'});
  });
  useEventListener(player, 'playingChange', ({isPlaying}) => {
    // One that waits for the network goes on by itself.
    if (!isPlaying && player.status === 'loading') return;
    onReport({state: isPlaying ? 'playing' : 'paused', seconds: player.currentTime});
  });
  useEventListener(player, 'playToEnd', () => onReport({state: 'ended'}));
  return (
    <VideoView
      player={player}
      accessibilityLabel={label}
      onFullscreenEnter={() => onReport({state: 'enlarged'})}
      onFullscreenExit={() => onReport({state: 'reduced'})}
      style={styles.stream}
    />
  );
}

const styles = StyleSheet.create({ground: {backgroundColor: 'black'}, stream: {flex: 1}});
