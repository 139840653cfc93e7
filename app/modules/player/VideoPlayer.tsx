import {NavigationContext} from '@react-navigation/native';
import {type Ref, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {Video, type VideoReport} from '#/app/platform/video';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {events} from '#/app/services/events';
import {LinkOpener} from '#/app/services/links';
import {Colors} from '#/app/theme/colors';
import {player} from './player';
import {sourceOf, type VideoHost, watchPage} from './videoAddresses';

export interface VideoPlayerHandle {
  /** For the play button above the picture. */
  playVideo(): void;
}

interface VideoPlayerProps {
  ref: Ref<VideoPlayerHandle>;
  /** The video's id at its host. */
  slug?: string;
  /** As the service names it; YouTube if missing. */
  host?: VideoHost;
  /** Without it, the video fills what it stands in. */
  style?: StyleProp<ViewStyle>;
}

/** Milliseconds. */
const FADE = 300;
/** For a host that doesn't begin by itself, but waits for another touch. */
const COVERED = 1200;
/** How long a video stays there paused. */
const PAUSED = {dailymotion: platformKind === 'android' ? 7000 : 5000, others: 4000};

/**
 * A video over its preview picture, which the owner draws below. Nothing shows until `playVideo`:
 *
 *     <View style={styles.header}>
 *       <Image source={getPreviewImageUrl(slug, host)} />
 *       <PlayButton onPress={() => video.current?.playVideo()} />
 *       <VideoPlayer ref={video} slug={slug} host={host} />
 *     </View>
 */
export const VideoPlayer = ({slug = '', host = 'youtube', ...props}: VideoPlayerProps) => (
  <OneVideo key={`${host} ${slug}`} slug={slug} host={host} {...props} />
);

function OneVideo({ref, slug, host, style}: VideoPlayerProps & {slug: string; host: VideoHost}) {
  const [phase, setPhase] = useState<'closed' | 'starting' | 'open' | 'leaving'>('closed');
  /** Where it was paused. */
  const seconds = useRef(0);
  const [from, setFrom] = useState(0);
  const hasFailed = useRef(false);
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasPlayed = useRef(false);
  const isPaused = useRef(false);
  /** It fills the screen. */
  const isEnlarged = useRef(false);

  function after(delay: number, happen: () => void) {
    clearTimeout(next.current);
    next.current = setTimeout(happen, delay);
  }
  const close = () => setPhase('closed');
  function leave() {
    hasFailed.current = host === 'youtube' && !hasPlayed.current && !ConnectivityMonitor.isOffline();
    setPhase('leaving');
    after(FADE, close);
  }
  const interrupt = useEffectEvent(() => {
    if (phase === 'closed') return;
    clearTimeout(next.current);
    close();
  });
  const screen = use(NavigationContext);
  useEffect(() => {
    const unfollow = [
      events.on('playbackStarted', () => interrupt()),
      screen?.addListener('blur', () => interrupt()),
    ];
    return () => {
      for (const end of unfollow) end?.();
      clearTimeout(next.current);
    };
  }, [screen]);

  function playVideo() {
    if (!slug || phase !== 'closed') return;
    // Most often its owner lets nobody but the host show it.
    if (hasFailed.current)
      return void LinkOpener.openDeeplink(`vnd.youtube://${slug}`, watchPage(slug), false);
    player.pause();
    events.emit('playbackStarted');
    hasPlayed.current = false;
    isPaused.current = false;
    isEnlarged.current = false;
    setFrom(seconds.current);
    setPhase('starting');
  }
  useImperativeHandle(ref, () => ({playVideo}));

  /** Nobody returns to a video that was paused for long, unless it fills the screen. */
  function leaveSoon() {
    const delay = host === 'dailymotion' ? PAUSED.dailymotion : PAUSED.others;
    if (isPaused.current && !isEnlarged.current) after(delay, leave);
  }

  function follow(report: VideoReport) {
    if (phase === 'leaving') return;
    if (report.seconds) seconds.current = report.seconds;
    const {state} = report;
    if (state === 'playing') hasPlayed.current = true;
    if (state === 'playing' || state === 'paused') isPaused.current = state === 'paused';
    if (state === 'enlarged' || state === 'reduced') isEnlarged.current = state === 'enlarged';
    switch (state) {
      case 'ready':
        return phase === 'starting' && after(COVERED, () => setPhase('open'));
      case 'playing':
        clearTimeout(next.current);
        return setPhase('open');
      case 'paused':
      case 'reduced':
        return leaveSoon();
      case 'enlarged':
        return isPaused.current && clearTimeout(next.current);
    }
    seconds.current = 0;
    leave();
  }

  if (phase === 'closed') return null;
  const isCovered = phase !== 'open';
  return (
    <View style={[styles.place, style]}>
      <Video source={sourceOf(slug, host)} from={from} label={getString('Show.videos')} onReport={follow} />
      <Animated.View style={[styles.cover, fading, {opacity: isCovered ? 1 : 0}]}>
        <ActivitySpinner animating={phase === 'starting'} />
      </Animated.View>
    </View>
  );
}

const fading = {transitionProperty: 'opacity', transitionDuration: FADE} as const;

const styles = StyleSheet.create({
  place: {...StyleSheet.absoluteFill, backgroundColor: Colors.black},
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
    pointerEvents: 'none',
  },
});
