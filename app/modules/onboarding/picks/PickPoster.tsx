import {HapticsHelper} from '#/app/components/ui/haptics';
import {MoviePosterCell, ShowPosterCell} from '#/app/components/ui/poster';
import {AppStore, useSelector} from '#/app/store';
import type {TitleList} from '#/app/store/slices/welcome';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';

const changes = {
  shows: {pick: 'WELCOME_ADD_SHOW', drop: 'WELCOME_DELETE_SHOW'},
  moviesSeen: {pick: 'ADD_SEEN_MOVIE', drop: 'DELETE_SEEN_MOVIE'},
  moviesNotSeen: {pick: 'ADD_NOT_SEEN_MOVIE', drop: 'DELETE_NOT_SEEN_MOVIE'},
} as const;

interface PickPosterProps {
  list: TitleList;
  title: Show | Movie;
  /** Its place in the grid. */
  index: number;
  testID?: string;
}

/** A poster that a touch picks or drops. */
export function PickPoster({list, title, index, testID}: PickPosterProps) {
  const {id} = title;
  const isPicked = useSelector(({welcome}) => welcome[list].some(picked => picked.id === id));
  const poster = 'images' in title ? title.images?.poster : title.poster;
  function press() {
    HapticsHelper.runHapticImpact();
    const {pick, drop} = changes[list];
    void AppStore.dispatch(isPicked ? {type: drop, payload: id} : {type: pick, payload: title as never});
  }
  const Cell = list === 'shows' ? ShowPosterCell : MoviePosterCell;
  return (
    <Cell
      id={id}
      title={title.title}
      index={index}
      imageUrl={poster}
      isPicked={isPicked}
      onPress={press}
      testID={testID}
    />
  );
}
