/*
 * Draws the shows left to watch, one row per show id, from what the store holds. The outer
 * component puts the stored list into the store and then mounts the inner one, whose selectors and
 * initial state therefore start from the restored rows. The inner one takes loading, paging and
 * marking from useEpisodesToWatch, passes the ids through useSteadyRows and hands the outcome to
 * the list. The floating button and the box for watched titles are siblings of the list, so they
 * don't scroll with it.
 */
import {useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {List, type ListHandle} from '#/app/components/ui/list';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {restoreEpisodesToWatch} from '#/app/store/keptEpisodes';
import {getShowsToWatch} from '#/app/store/slices/episodesToWatch';
import {readableColumn} from '#/app/theme/layout';
import {textRoles, useLinesHeight} from '#/app/theme/typography';
import {ratings} from '../../ratings';
import {RatingBanner} from '../../ratings/RatingBanner';
import {EmptyToWatch} from '../EmptyToWatch';
import {ListHeader} from '../ListHeader';
import {useRowHeight} from '../RowFrame';
import {RowSkeleton, RowSkeletons} from '../RowSkeleton';
import {useSteadyRows} from '../useSteadyRows';
import {useTopOfList} from '../useTopOfList';
import {Renewal} from '../useToWatchPages';
import {WatchedBox} from '../WatchedBox';
import {MarkPickedButton} from './MarkPickedButton';
import {ShowRow} from './ShowRow';
import {episodes, useEpisodesToWatch} from './useEpisodesToWatch';

/**
 * Stands outside the component, so its identity is the same on each render. Renewal gets the same
 * `episodes` object that useEpisodesToWatch gives to useToWatchPages, so both share one `underWay`
 * set.
 */
const drawRow = (showId: number, index: number) => (
  <>
    <Renewal of={episodes} id={showId} />
    <ShowRow showId={showId} isFirst={index === 0} />
  </>
);

/** The member's shows with the next episode of each. The last known list shows from the first render. */
export function EpisodesToWatchList() {
  const [isRestored, setIsRestored] = useState(false);
  // State set in a layout effect is rendered before the screen is painted, so the first pass,
  // which returns false, isn't seen as an empty frame.
  useLayoutEffect(() => {
    restoreEpisodesToWatch();
    setIsRestored(true);
  }, []);
  return isRestored && <Shows />;
}

function Shows() {
  const isComplete = useSelector(({episodesToWatch}) => episodesToWatch.isComplete);
  const hadShows = useSelector(({episodesToWatch}) => episodesToWatch.hadShows);
  // Rows have one known height with a single episode per show. With more, a row grows when it is
  // unfolded, so the list gets no fixed height.
  const isSingle = useSelector(({episodesToWatch}) => episodesToWatch.perShow === 1);
  const rowHeight = useRowHeight();
  const list = useRef<ListHandle>(null);
  const {load, order, refresh, next, markPicked} = useEpisodesToWatch();
  const {rows, onBeginning} = useSteadyRows(useSelector(getShowsToWatch), order, list);
  const unrated = useSelector(({episodesToWatch}) => episodesToWatch.unrated);
  // One that came later would push the rows down.
  const [wasInvited] = useState(unrated > 0);
  // With 0 unrated at mount and 3 later, this stays false until the next mount. With 3 at mount
  // and 0 later, the banner goes.
  const isInvited = wasInvited && unrated > 0;
  const bannerHeight = useBannerHeight();
  useTopOfList(list, rows.length > 0 || load.state === 'loading', order, isInvited ? bannerHeight : 0);
  return (
    <TLContainer testID="EpisodesListView">
      <List
        ref={list}
        data={rows}
        renderItem={drawRow}
        rowHeight={isSingle ? rowHeight : undefined}
        load={load}
        loading={<RowSkeletons />}
        empty={<EmptyToWatch of="episodes" isDone={hadShows} />}
        header={
          <ListHeader>
            {isInvited && (
              <RatingBanner
                screen="EpisodesListPage"
                subtitle={getString('Episodes.rating.banner.desc')}
                total={unrated}
                style={styles.banner}
                onPress={ratings.askAboutAllEpisodes}
              />
            )}
          </ListHeader>
        }
        onRefresh={refresh}
        onBeginning={onBeginning}
        onEndReached={isComplete ? undefined : next}
        more={<RowSkeleton />}
        endReachedAt={0.35}
        glides
        contentStyle={[readableColumn, !isSingle && styles.aboveButton]}
      />
      <MarkPickedButton onPress={markPicked} />
      <WatchedBox />
    </TLContainer>
  );
}

/** Before it is measured, and with the text on two lines. */
const useBannerHeight = () => useLinesHeight([textRoles.name, textRoles.body, textRoles.body]) + 26;

const styles = StyleSheet.create({
  banner: {marginVertical: 4},
  // Space for the button that lies over the list.
  aboveButton: {paddingBottom: 76},
});
