import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Picture} from '#/app/components/ui/picture';
import {PlaySign} from '#/app/components/ui/playSign';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {VideoPlayer, type VideoPlayerHandle} from './VideoPlayer';
import {getPreviewImageUrl, type VideoHost} from './videoAddresses';

interface VideoPictureProps {
  /** What it is called. */
  label: string;
  slug: string;
  host?: VideoHost;
  width: number;
}

/** A video's picture. A touch plays the video in its place. */
export function VideoPicture({label, slug, host, width}: VideoPictureProps) {
  const player = useRef<VideoPlayerHandle>(null);
  const height = Math.round((width * 9) / 16);
  return (
    <View style={[styles.video, {width, height}]}>
      <OpacityTouchable label={label} onPress={() => player.current?.playVideo()} style={styles.picture}>
        <Picture
          source={getPreviewImageUrl(slug, host)}
          width={width}
          height={height}
          style={StyleSheet.absoluteFill}
        />
        <PlaySign />
      </OpacityTouchable>
      <VideoPlayer ref={player} slug={slug} host={host} />
    </View>
  );
}

const styles = StyleSheet.create({
  video: {borderRadius: Corners.medium, overflow: 'hidden', backgroundColor: Colors.darkGrey},
  picture: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
