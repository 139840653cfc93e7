import type {ComponentProps} from 'react';
import {ShowPosterCell} from '#/app/components/ui/poster';
import type {Show} from '#/sdk/shows/types';
import {usePlatformOf} from './PreferredPlatforms';

interface ShowCellProps extends Omit<ComponentProps<typeof ShowPosterCell>, 'id' | 'title'> {
  show: Show;
}

/** A show in a grid of posters, with where it can be watched. */
export function ShowCell({show, ...cell}: ShowCellProps) {
  const {id, title, images, poster} = show;
  return (
    <ShowPosterCell
      id={id}
      title={title}
      imageUrl={images?.poster ?? poster}
      platform={usePlatformOf(show)}
      {...cell}
    />
  );
}
