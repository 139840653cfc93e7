import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ImageEpisodeBanner, Picture} from '#/app/components/ui/picture';
import {Corners} from '#/app/theme/surfaces';
import type {Episode} from '#/sdk/shows/types';
import {getPreviewImageUrl} from '../player/videoAddresses';

interface EpisodePictureProps {
  episode: Episode;
  width: number;
  height: number;
  /** Until the member has seen the episode, the picture gives nothing away. */
  isSecret: boolean;
  /** The member doesn't want to watch the episode, or its season. */
  isHidden: boolean;
}

/** A picture of an episode, or of its video. */
export function EpisodePicture({episode, isSecret, isHidden, ...size}: EpisodePictureProps) {
  const {id, youtube_id, user} = episode;
  const place = {...size, style: styles.picture, blurRadius: isSecret && !user?.seen ? 20 : undefined};
  return (
    <View>
      {youtube_id ? (
        <Picture source={getPreviewImageUrl(youtube_id)} {...place} />
      ) : (
        <ImageEpisodeBanner id={id} {...place} />
      )}
      {isHidden && !user?.seen && (
        <View style={styles.hidden}>
          <Icon name="eyeOff" size={28} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {borderRadius: Corners.medium},
  hidden: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
});
