/*
 * Pages through one of the two movie lists, 51 at a time. Answers go into the store, from which
 * the selector gives the grid its movies, and each answer's length decides whether the end of the
 * grid asks for more.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {MoviePosterCell, PosterGrid} from '#/app/components/ui/poster';
import {useTopOnTabPress} from '#/app/components/ui/topOnTabPress';
import {AppStore, useSelector} from '#/app/store';
import {usePages} from '#/app/store/usePages';
import {sentLength} from '#/sdk/core/schema';
import {getUserPopularMovies, getUserUpcomingMovies} from '#/sdk/movies/selectors';
import {fetchMovies, MOVIES_PER_PAGE} from './titles';

/** All movies that are popular or soon in theaters, but for those that the member has already. */
export function MoviesGrid({type, title}: {type: 'popular' | 'upcoming'; title: string}) {
  useHeader({title});
  const movies = useSelector(type === 'popular' ? getUserPopularMovies : getUserUpcomingMovies);
  const [isComplete, setIsComplete] = useState(false);
  const pages = usePages({
    ask(isFirst) {
      // The list leaves some out, so its length doesn't tell how many pages were read.
      const read = AppStore.getState().moviesDiscover[type]?.length ?? 0;
      // Pages count from 0: with 102 movies read, 102 / 51 gives 2, the third page. Rounding up
      // keeps a partly filled page from being asked for again.
      return fetchMovies(type, isFirst ? 0 : Math.ceil(read / MOVIES_PER_PAGE));
    },
    // A short page is the last: 50 movies end the list, while 51 lead to one more request, which
    // may bring none.
    take: ({payload}) => setIsComplete(sentLength(payload.movies) < MOVIES_PER_PAGE),
    hasMore: () => !isComplete,
  });
  const begin = useEffectEvent(pages.refresh);
  useEffect(() => void begin(), []);
  return (
    <TLContainer>
      <PosterGrid
        ref={useTopOnTabPress()}
        data={movies}
        load={pages}
        onEndReached={isComplete ? undefined : pages.next}
        renderItem={({id, title, poster}, index) => (
          <MoviePosterCell id={id} title={title} imageUrl={poster} index={index} />
        )}
      />
    </TLContainer>
  );
}
