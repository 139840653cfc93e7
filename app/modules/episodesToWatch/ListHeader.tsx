/*
 * Draws the two segments above the lists to watch, each with its count, and below them whatever a
 * list adds. A tap only dispatches the new tab; the marked segment and the page's list both follow
 * from the store.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Segments} from '#/app/components/ui/segments';
import {titleOf, withCount} from '#/app/services/format';
import {AppStore, useSelector} from '#/app/store';
import {countShowsToWatch} from '#/app/store/slices/episodesToWatch';
import {countMoviesToWatch} from '#/app/store/slices/moviesToWatch';
import {MARGIN} from '#/app/theme/layout';
import {useTextSize} from '#/app/theme/typography';

/** The height of this header without what else it holds. The lists start scrolled past it. */
export const useHeaderHeight = () => 44 + 3 * Math.max(useTextSize(), 0);

/** Changes between the shows and the movies to watch. */
export function ListHeader({children}: {children?: ReactNode}) {
  // An index into the titles below, so their order has to stay shows first, then movies.
  const selected = useSelector(({toWatchTab}) => toWatchTab.selectedTab);
  const shows = useSelector(countShowsToWatch);
  const movies = useSelector(countMoviesToWatch);
  return (
    <View style={styles.header}>
      <View style={[styles.segments, {minHeight: useHeaderHeight()}]}>
        <Segments
          selected={selected}
          titles={[
            withCount(titleOf('Feed.show.type'), shows),
            withCount(titleOf('Feed.movie.type'), movies),
          ]}
          onSelect={selectedTab =>
            void AppStore.dispatch({type: 'EPISODES_LIST_SELECTED_TAB', payload: {selectedTab}})
          }
        />
      </View>
      {children}
    </View>
  );
}

/**
 * The padding lies within the segments' minimum height, so it adds nothing to what useHeaderHeight
 * tells the lists.
 */
const styles = StyleSheet.create({
  header: {paddingHorizontal: MARGIN},
  segments: {paddingTop: 6},
});
