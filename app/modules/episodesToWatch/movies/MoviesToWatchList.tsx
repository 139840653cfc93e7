import {useEffect, useEffectEvent, useRef} from 'react';
import {TLContainer} from '#/app/components/ui/container';
import {List, type ListHandle} from '#/app/components/ui/list';
import {withSpinner} from '#/app/components/ui/toast';
import {AppStore, useSelector} from '#/app/store';
import {useOnAction} from '#/app/store/onAction';
import {fetchMoviesToSee} from '#/app/store/reloads';
import {getMoviesToWatch, MOVIES_PER_PAGE} from '#/app/store/slices/moviesToWatch';
import {usePages} from '#/app/store/usePages';
import {readableColumn} from '#/app/theme/layout';
import {pluckIds} from '#/sdk/core/records';
import {EmptyToWatch} from '../EmptyToWatch';
import {ListHeader} from '../ListHeader';
import {RowSkeleton, RowSkeletons} from '../RowSkeleton';
import {useTopOfList} from '../useTopOfList';
import {WatchedBox} from '../WatchedBox';
import {MovieRow} from './MovieRow';

const drawRow = (movieId: number) => <MovieRow movieId={movieId} />;

const countHeld = () => getMoviesToWatch(AppStore.getState())?.length ?? 0;

/** The movies that the member wants to watch. */
export function MoviesToWatchList() {
  const movies = useSelector(getMoviesToWatch);
  const {isComplete, ids} = useSelector(({moviesToWatch}) => moviesToWatch);
  const list = useRef<ListHandle>(null);
  const scrollToTop = useTopOfList(list, Boolean(movies?.length));

  const {state, getState, refresh, refreshSoon, outdate, again, next} = usePages<number[]>({
    async ask(isFirst) {
      if (isFirst) scrollToTop();
      const start = isFirst ? 0 : countHeld();
      const answer = await fetchMoviesToSee({state: 0, start, limit: MOVIES_PER_PAGE, released: 1});
      return answer && pluckIds(answer.payload.movies);
    },
    take(found, isFirst) {
      void AppStore.dispatch({type: 'MOVIES_TO_WATCH_LOADED', payload: {isFirst, ids: found}});
      if (!AppStore.getState().moviesToWatch.isComplete) return;
      void AppStore.dispatch({type: 'UPDATE_TAB_COUNT', payload: {index: 1, count: countHeld()}});
    },
    hasMore: () => !AppStore.getState().moviesToWatch.isComplete,
  });
  const begin = useEffectEvent(refresh);
  useEffect(() => void begin(), []);
  useOnAction('FILTER_MOVIE_ORDER', () => {
    outdate();
    return withSpinner(refresh());
  });
  useOnAction('ADD_MOVIE', ({state}) => {
    if (state === 0) refreshSoon();
  });
  // Opening the tab asks for the movies too, and may find what was added on another device.
  useOnAction('FETCH_MEMBER_MOVIES', found => {
    if (found.movies.length > 0 && countHeld() === 0 && getState() !== 'loading') refreshSoon();
  });

  // An empty list can't be scrolled, so the next page is loaded here.
  const isEmptied = movies?.length === 0 && Boolean(ids?.length) && !isComplete;
  const goOn = useEffectEvent(next);
  useEffect(() => {
    if (isEmptied) goOn();
  }, [isEmptied]);

  return (
    <TLContainer testID="MoviesListView">
      <List
        ref={list}
        data={movies}
        renderItem={drawRow}
        load={{state, again}}
        loading={<RowSkeletons />}
        empty={<EmptyToWatch of="movies" isDone={Boolean(ids?.length)} />}
        header={<ListHeader />}
        onRefresh={refresh}
        onEndReached={isComplete ? undefined : next}
        more={<RowSkeleton />}
        endReachedAt={0.35}
        glides
        contentStyle={readableColumn}
      />
      <WatchedBox />
    </TLContainer>
  );
}
