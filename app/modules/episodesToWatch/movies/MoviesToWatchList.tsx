/*
 * Draws the list of movies to watch by passing one value through a chain of hooks. The ids
 * selected from the store go with the order from useToWatchPages into useSteadyRows, and the rows
 * that come back may lag behind the store while somebody uses the list. The list's ref is shared:
 * useSteadyRows asks it how long it has rested, useTopOfList scrolls it.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {TLContainer} from '#/app/components/ui/container';
import {List, type ListHandle} from '#/app/components/ui/list';
import {useSelector} from '#/app/store';
import {fetchMoviesToWatch, getMoviesOrder} from '#/app/store/reloads';
import {getMoviesToWatch} from '#/app/store/slices/moviesToWatch';
import {readableColumn} from '#/app/theme/layout';
import {EmptyToWatch} from '../EmptyToWatch';
import {ListHeader} from '../ListHeader';
import {RowSkeleton, RowSkeletons} from '../RowSkeleton';
import {useSteadyRows} from '../useSteadyRows';
import {useTopOfList} from '../useTopOfList';
import {Renewal, type ToWatch, useToWatchPages} from '../useToWatchPages';
import {WatchedBox} from '../WatchedBox';
import {MovieRow} from './MovieRow';

/**
 * Kept outside the component so that all rows share one underWay set: ten rows of one outdated
 * page then lead to one read of it.
 */
const source: ToWatch = {
  getList: ({moviesToWatch}) => moviesToWatch,
  getOrder: getMoviesOrder,
  read: fetchMoviesToWatch,
  underWay: new Set(),
};

const drawRow = (movieId: number) => (
  <>
    <Renewal of={source} id={movieId} />
    <MovieRow movieId={movieId} />
  </>
);

/** The movies that the member wants to watch. */
export function MoviesToWatchList() {
  const {isComplete, ids} = useSelector(({moviesToWatch}) => moviesToWatch);
  const movies = useSelector(getMoviesToWatch);
  const list = useRef<ListHandle>(null);
  const {load, order, refresh, next} = useToWatchPages(source);
  const {rows, onBeginning} = useSteadyRows(movies, order, list);
  // While loading, the placeholders count as content, so the header is already scrolled away when
  // the movies come.
  useTopOfList(list, rows.length > 0 || load.state === 'loading', order);

  // An empty list can't be scrolled, so the next page is loaded here.
  const isEmptied = movies?.length === 0 && !isComplete;
  const goOn = useEffectEvent(next);
  useEffect(() => {
    // Before the first answer movies has no length, so isEmptied is false and the first page is
    // left to useToWatchPages.
    if (isEmptied) goOn();
  }, [isEmptied]);

  return (
    <TLContainer testID="MoviesListView">
      <List
        ref={list}
        data={rows}
        renderItem={drawRow}
        load={load}
        loading={<RowSkeletons />}
        empty={<EmptyToWatch of="movies" isDone={Boolean(ids?.length)} />}
        header={<ListHeader />}
        onRefresh={refresh}
        onBeginning={onBeginning}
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
