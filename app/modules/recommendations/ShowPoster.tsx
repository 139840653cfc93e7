import type {ReactNode} from 'react';
import {View} from 'react-native';
import {ImageShowPoster, ThumborImage} from '#/app/components/ui/picture';
import {PlatformBadge} from '#/app/components/ui/poster';
import {Corners} from '#/app/theme/surfaces';
import type {Show} from '#/sdk/shows/types';
import {usePlatformOf} from '../titles/PreferredPlatforms';

interface ShowPosterProps {
  show: Show;
  width: number;
  height: number;
  /** Lie over it. */
  children?: ReactNode;
}

/** A show's poster, with the platform that has the show. */
export function ShowPoster({show, children, ...size}: ShowPosterProps) {
  const {id, title, images} = show;
  const poster = show.poster ?? images?.poster;
  const platform = Number(usePlatformOf(show)?.id);
  const place = {...size, style: {borderRadius: Corners.medium}};
  const fallback = <ImageShowPoster id={id} title={title} {...place} />;
  return (
    <View>
      {poster ? <ThumborImage source={poster} fallback={fallback} {...place} /> : fallback}
      {children}
      {platform > 0 && <PlatformBadge id={platform} />}
    </View>
  );
}
