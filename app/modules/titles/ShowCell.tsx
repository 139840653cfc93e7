import type {ComponentProps} from 'react';
import {ShowPosterCell} from '#/app/components/ui/poster';
import {useSelector} from '#/app/store';
import {getCountry, platformOf} from '#/app/store/selectors/platforms';
import type {Show} from '#/sdk/shows/types';

interface ShowCellProps extends Omit<ComponentProps<typeof ShowPosterCell>, 'id' | 'title'> {
  show: Show;
}

/** A show in a grid of posters, with where it can be watched. */
export function ShowCell({show, ...cell}: ShowCellProps) {
  const {id, title, images, poster} = show;
  const country = useSelector(getCountry);
  return (
    <ShowPosterCell
      id={id}
      title={title}
      imageUrl={images?.poster ?? poster}
      platform={platformOf(show, country)}
      {...cell}
    />
  );
}
