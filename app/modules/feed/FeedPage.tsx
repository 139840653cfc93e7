/*
 * Shows the feed in two stages: the outer page puts the kept events back into the store, and only
 * then mounts the part that reads and loads them. There the ids from useFeed are cut into rows of
 * one or two columns, with the trending card put between them. New events and presses on the tab
 * scroll to the top, at once or when the tab is next opened. If the first load drags on, an alert
 * offers to ask again.
 */
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeIn} from 'react-native-reanimated';
import {TLContainer} from '#/app/components/ui/container';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {HeaderRight, useHeader} from '#/app/components/ui/headers';
import {List, type ListHandle} from '#/app/components/ui/list';
import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {usePush} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {restoreFeed} from '#/app/store/keptFeed';
import {useOnAction} from '#/app/store/onAction';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {toUpperCase} from '#/app/theme/typography';
import {TrendingCard} from '../home/TrendingCard';
import {EventSkeletons} from './EventSkeletons';
import {TimelineItem} from './TimelineItem';
import {useFeed} from './useFeed';

/** What the member and the member's friends did. The events of the last run show from the first render. */
export function FeedPage() {
  const push = usePush();
  useHeader({
    title: getString('Router.feed.title'),
    headerRight: () => (
      <HeaderRight
        icon="search"
        title={getString('Home.discover.search.title')}
        onPress={() => {
          HapticsHelper.runHapticImpact();
          push('SearchListPage');
        }}
      />
    ),
  });
  const [isRestored, setIsRestored] = useState(false);
  // A layout effect runs before the screen is painted, and so does the render that its state
  // change brings. The empty first render is therefore not seen, and Feed finds the restored
  // events when it mounts.
  useLayoutEffect(() => {
    restoreFeed();
    setIsRestored(true);
  }, []);
  return isRestored && <Feed />;
}

/** The events that stand side by side, or the card between them. */
type Row = readonly number[] | 'trending';

function Feed() {
  const list = useRef<ListHandle>(null);
  const scrollToTop = () => list.current?.scrollToTop();
  const scrollSoon = () => setTimeout(scrollToTop, 100);
  // Phones freeze hidden tabs, whose lists can't scroll.
  const isDue = useRef(false);
  // The scroll is tried in any case, after 100 ms. If another tab is open by then, isDue keeps it
  // for the next visit.
  const {ids, isLoaded, ...pages} = useFeed(() => {
    isDue.current = AppStore.getState().router.currentTab !== 'FeedPage';
    scrollSoon();
  });
  const columns = useWindow().isWide ? 2 : 1;
  // Without ids, an unfinished first load gives no rows, so the placeholders show. Once loaded,
  // rowsOf gives the trending card even for an empty feed.
  const rows = ids.length > 0 || isLoaded ? rowsOf(ids, columns) : [];
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab !== 'FeedPage') return;
    if (tab === router.currentTab) scrollToTop();
    else if (isDue.current) scrollSoon();
    // Reached only for the feed's own tab, as others return above, so a scroll that is due
    // outlasts visits elsewhere.
    isDue.current = false;
  });

  useApology(rows.length === 0 && pages.load.state === 'loading', pages.load.again);

  return (
    <TLContainer testID="FeedView">
      <List
        {...pages}
        ref={list}
        data={rows}
        keyOf={row => (row === 'trending' ? row : (row[0] ?? 0))}
        renderItem={row => drawRow(row, columns)}
        firstRows={3}
        keepsPlace
        hasFields
        loading={<EventSkeletons />}
        more={<EventSkeletons count={1} />}
        contentStyle={styles.list}
      />
    </TLContainer>
  );
}

/** Nobody waits longer for the first events, in milliseconds. */
const PATIENCE = 45_000;

/**
 * Starts the clock when waiting begins and stops it when rows arrive, loading ends or the page
 * goes. The effect event reads the latest again, so a new function in a later render doesn't start
 * the 45 seconds anew.
 */
function useApology(isWaiting: boolean, again: () => void) {
  const apologise = useEffectEvent(() =>
    showAlert({
      title: toUpperCase(getString('Modal.error.oups.title')),
      message: getString('Modal.error.oups.message'),
      buttons: [{text: getString('Modal.ok.action'), style: 'cancel', onPress: again}],
    }),
  );
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => apologise(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
}

/**
 * With two columns, [9, 8, 7] becomes [9, 8], 'trending', [7]. For no ids the splice at 1 falls
 * back to the end of the empty array, and the card stands alone.
 */
function rowsOf(ids: readonly number[], columns: number): Row[] {
  const rows: Row[] = [];
  for (let at = 0; at < ids.length; at += columns) rows.push(ids.slice(at, at + columns));
  rows.splice(1, 0, 'trending');
  return rows;
}

/**
 * A last row that is short, such as [7] in two columns, gets an empty cell, without which its
 * event would stretch over the whole width.
 */
const drawRow = (row: Row, columns: number) =>
  row === 'trending' ? (
    <AnimatedEntryView entering={arrival} style={styles.trending}>
      <TrendingCard />
    </AnimatedEntryView>
  ) : (
    <View style={styles.row}>
      {row.map(eventId => (
        <View key={eventId} style={styles.cell}>
          <TimelineItem eventId={eventId} />
        </View>
      ))}
      {row.length < columns && <View style={styles.cell} />}
    </View>
  );

const arrival = FadeIn.duration(300).delay(120);

const styles = StyleSheet.create({
  list: {paddingTop: MARGIN},
  row: {flexDirection: 'row', gap: MARGIN},
  cell: {flex: 1},
  // The event above keeps its distance already.
  trending: {marginTop: -MARGIN},
});
