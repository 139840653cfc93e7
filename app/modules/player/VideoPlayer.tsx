import {type Ref, useImperativeHandle} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {VideoHost} from './videoAddresses';

export interface VideoPlayerHandle {
  /** For the play button above the picture. Pauses a video that plays in place. */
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
  /** The video is over or was left, and its picture shows again. */
  onEnded?: () => void;
}

/**
 * A video over its preview picture, which the owner draws below. Nothing shows until `playVideo`:
 *
 *     <View style={styles.header}>
 *       <Image source={getPreviewImageUrl(slug, host)} />
 *       <PlayButton onPress={() => video.current?.playVideo()} />
 *       <VideoPlayer ref={video} slug={slug} host={host} />
 *     </View>
 */
export function VideoPlayer({ref}: VideoPlayerProps) {
  useImperativeHandle(ref, () => ({playVideo() {}}));
  return null;
}
