import {useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {List, type ListHandle} from '#/app/components/ui/list';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {readableColumn} from '#/app/theme/layout';
import {ratings} from '../../ratings';
import {RatingBanner} from '../../ratings/RatingBanner';
import {EmptyToWatch} from '../EmptyToWatch';
import {ListHeader} from '../ListHeader';
import {useRowHeight} from '../RowFrame';
import {RowSkeleton, RowSkeletons} from '../RowSkeleton';
import {useTopOfList} from '../useTopOfList';
import {WatchedBox} from '../WatchedBox';
import {restoreList} from './kept';
import {MarkPickedButton} from './MarkPickedButton';
import {ShowRow} from './ShowRow';
import {useEpisodesToWatch} from './useEpisodesToWatch';

const drawRow = (showId: number) => <ShowRow showId={showId} />;

/** The member's shows with the next episode of each. The last known list shows from the first render. */
export function EpisodesToWatchList() {
  const [isRestored, setIsRestored] = useState(false);
  useLayoutEffect(() => {
    restoreList();
    setIsRestored(true);
  }, []);
  return isRestored && <Shows />;
}

function Shows() {
  const showIds = useSelector(({episodesToWatch}) => episodesToWatch.showIds);
  const isComplete = useSelector(({episodesToWatch}) => episodesToWatch.isComplete);
  const hadShows = useSelector(({episodesToWatch}) => episodesToWatch.hadShows);
  const rowHeight = useRowHeight();
  const isSingle = useSelector(({episodesToWatch}) => episodesToWatch.perShow === 1);
  const list = useRef<ListHandle>(null);
  const scrollToTop = useTopOfList(list, Boolean(showIds?.length));
  const {state, refresh, again, next, markPicked} = useEpisodesToWatch({onBegin: scrollToTop});
  return (
    <TLContainer testID="EpisodesListView">
      <List
        ref={list}
        data={showIds}
        renderItem={drawRow}
        rowHeight={isSingle ? rowHeight : undefined}
        load={{state, again}}
        loading={<RowSkeletons />}
        empty={<EmptyToWatch of="episodes" isDone={hadShows} />}
        header={
          <ListHeader>
            <Unrated />
          </ListHeader>
        }
        onRefresh={refresh}
        onEndReached={isComplete ? undefined : next}
        more={<RowSkeleton />}
        endReachedAt={0.35}
        contentStyle={[readableColumn, !isSingle && styles.aboveButton]}
      />
      <MarkPickedButton onPress={markPicked} />
      <WatchedBox />
    </TLContainer>
  );
}

function Unrated() {
  const total = useSelector(({episodesToWatch}) => episodesToWatch.unrated);
  if (!ratings || total === 0) return null;
  return (
    <RatingBanner
      screen="EpisodesListPage"
      subtitle={getString('Episodes.rating.banner.desc')}
      total={total}
      style={styles.banner}
      onPress={ratings.loadMoreUnratedEpisodes}
    />
  );
}

const styles = StyleSheet.create({
  banner: {marginTop: 10},
  // Space for the button that lies over the list.
  aboveButton: {paddingBottom: 76},
});
