import {StyleSheet, View} from 'react-native';
import {
  ImageBadge,
  ImageEpisodeBanner,
  ImageMoviePoster,
  ImageShowPoster,
  type PictureProps,
  ThumborImage,
} from '#/app/components/ui/picture';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Corners} from '#/app/theme/surfaces';
import {getEpisode} from '#/sdk/shows/selectors';
import type {Subject} from './kinds';

export const PICTURE = 40;

/** A title's poster, an episode's picture, or a badge. */
export function SubjectPicture({kind, id, picture, onFail}: Subject & {onFail: () => void}) {
  const place = {
    width: PICTURE,
    height: PICTURE,
    onFail,
    style: kind === 'badge' ? styles.round : styles.square,
  };
  if (picture && kind === 'episode' && id)
    return <SecretPicture episodeId={id} source={picture} {...place} />;
  if (picture) return <ThumborImage source={picture} {...place} />;
  if (!id) return null;
  if (kind === 'show') return <ImageShowPoster id={id} {...place} />;
  if (kind === 'movie') return <ImageMoviePoster id={id} {...place} />;
  if (kind === 'episode') return <ImageEpisodeBanner id={id} {...place} />;
  return kind === 'badge' ? <ImageBadge id={id} level={1} {...place} /> : null;
}

/** Blurred, unless the member has seen the episode or doesn't mind. */
function SecretPicture({episodeId, source, ...place}: PictureProps & {episodeId: number; source: string}) {
  const isOpenHearted = useSelector(({filters}) => filters.profile.FILTER_PROFILE_OPTION_SPOILER);
  const user = useSelector(state => getEpisode(state, {episodeId})?.user);
  const {state} = useLoad(async () => user ?? handle('shows').doFetchEpisode({episodeId}), [episodeId]);
  if (!user && state === 'loading') return <View style={styles.waiting} />;
  const isShown = isOpenHearted || user?.seen;
  return <ThumborImage source={source} blurRadius={isShown ? 0 : 5} {...place} />;
}

const styles = StyleSheet.create({
  round: {borderRadius: Corners.round},
  waiting: {width: PICTURE, height: PICTURE},
  square: {borderRadius: Corners.small},
});
