/*
 * Lays out the shows it is given as a grid of posters under a header title. It fetches nothing
 * itself: the caller owns both the shows and their load.
 */
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {PosterGrid} from '#/app/components/ui/poster';
import {useTopOnTabPress} from '#/app/components/ui/topOnTabPress';
import type {Load} from '#/app/store/useLoad';
import type {Show} from '#/sdk/shows/types';
import {ShowCell} from '../titles/ShowCell';

interface ShowsGridProps {
  title: string;
  shows: readonly Show[];
  /**
   * Handed on to the grid as it is, so a caller with nothing to load can leave it out.
   */
  load?: Load;
}

/** A page of shows, each with where it can be watched. */
export function ShowsGrid({title, shows, load}: ShowsGridProps) {
  useHeader({title});
  return (
    <TLContainer>
      <PosterGrid
        ref={useTopOnTabPress()}
        data={shows}
        load={load}
        renderItem={(show, index) => <ShowCell show={show} index={index} />}
      />
    </TLContainer>
  );
}
