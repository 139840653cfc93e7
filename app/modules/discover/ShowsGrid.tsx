import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {PosterGrid, ShowPosterCell} from '#/app/components/ui/poster';
import {useSelector} from '#/app/store';
import type {Load} from '#/app/store/useLoad';
import type {Show} from '#/sdk/shows/types';
import {getCountry, platformOf} from './titles';
import {useTopOnTabPress} from './useTopOnTabPress';

interface ShowsGridProps {
  title: string;
  shows: readonly Show[];
  load?: Load;
}

/** A page of shows, each with where it can be watched. */
export function ShowsGrid({title, shows, load}: ShowsGridProps) {
  useHeader({title});
  const country = useSelector(getCountry);
  return (
    <TLContainer>
      <PosterGrid
        ref={useTopOnTabPress()}
        data={shows}
        load={load}
        renderItem={(show, index) => (
          <ShowPosterCell
            id={show.id}
            title={show.title}
            index={index}
            imageUrl={show.poster}
            platform={platformOf(show, country)}
          />
        )}
      />
    </TLContainer>
  );
}
