/*
 * Shows a video's picture with its title and date below, in a given width. The small form, for two
 * in a row, has a smaller title style that may take two lines.
 */
import {StyleSheet, View} from 'react-native';
import {mediumDate} from '#/app/services/format';
import {TextDetail, TextLabel, TextName} from '#/app/theme/typography';
import type {Video} from '#/sdk/shows/types';
import {VideoPicture} from '../player/VideoPicture';

interface VideoCardProps {
  video: Video;
  width: number;
  /** One of two in a row. */
  isSmall?: boolean;
}

/** A video that plays in its place, with what it is called. */
export function VideoCard({video, width, isSmall}: VideoCardProps) {
  const {slug, host, season, date} = video;
  // Season 2 and "Trailer" give "S2 - Trailer". A missing part, or season 0, drops out together
  // with its dash.
  const title = [season && `S${season}`, video.title].filter(Boolean).join(' - ');
  const Title = isSmall ? TextLabel : TextName;
  return (
    <View style={[styles.card, {width}]}>
      <VideoPicture label={title} slug={slug} host={host} width={width} />
      <View>
        <Title numberOfLines={isSmall ? 2 : 1}>{title}</Title>
        <TextDetail>{mediumDate(date)}</TextDetail>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({card: {gap: 10}});
