import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Picture} from '#/app/components/ui/picture';
import {PlaySign} from '#/app/components/ui/playSign';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {mediumDate} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel, TextName} from '#/app/theme/typography';
import type {Video} from '#/sdk/shows/types';
import {VideoPlayer, type VideoPlayerHandle} from '../player/VideoPlayer';
import {getPreviewImageUrl} from '../player/videoAddresses';

interface VideoCardProps {
  video: Video;
  width: number;
  /** One of two in a row. */
  isSmall?: boolean;
  /** Of the show, where the page doesn't say it. */
  showTitle?: string;
}

/** A video that plays in its place, with what it is called. */
export function VideoCard({video, width, isSmall, showTitle}: VideoCardProps) {
  const {slug, host, season, date} = video;
  const player = useRef<VideoPlayerHandle>(null);
  const height = Math.round((width * 9) / 16);
  const title = [showTitle, season && `S${season}`, video.title].filter(Boolean).join(' - ');
  const Title = isSmall ? TextLabel : TextName;
  return (
    <View style={{width}}>
      <View style={[styles.video, {width, height}]}>
        <OpacityTouchable label={title} onPress={() => player.current?.playVideo()} style={styles.picture}>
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
      <Title numberOfLines={isSmall ? 2 : 1}>{title}</Title>
      <TextDetail>{mediumDate(date)}</TextDetail>
    </View>
  );
}

const styles = StyleSheet.create({
  video: {
    marginBottom: 10,
    borderRadius: Corners.medium,
    overflow: 'hidden',
    backgroundColor: Colors.darkGrey,
  },
  picture: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
