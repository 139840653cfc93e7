/*
 * Switches between the episodes and the movies to watch, and sets up the header that goes with
 * them. The selected tab lives in the store, where the segments above the lists change it; this
 * page reads it to choose the list, the title and the page that the filter button opens. The title
 * follows the counts on its own, apart from the lists.
 */
import {useDeferredValue, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {HeaderRight, useHeader} from '#/app/components/ui/headers';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {counted} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import {AppStore, useSelector} from '#/app/store';
import {countMoviesToWatch} from '#/app/store/slices/moviesToWatch';
import {APP_HEADER_BUTTON} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';
import {getUser} from '#/sdk/members/selectors';
import {useTimedQuestions} from '../questions/useTimedQuestions';
import {usePlatforms} from '../titles/PlatformLinks';
import {EpisodesToWatchList} from './episodes/EpisodesToWatchList';
import {MoviesToWatchList} from './movies/MoviesToWatchList';

/**
 * Decides the side of the filter button: on the left on iOS, elsewhere on the right before the
 * search.
 */
const isIos = platformKind === 'ios';

/** The third tab: the episodes and the movies that the member has left to watch. */
export function EpisodesListPage({navigation}: ScreenProps<'EpisodesListPage'>) {
  // Tab 0 is the episodes and 1 the movies, in the order of the segments in ListHeader.
  const showsMovies = useSelector(({toWatchTab}) => toWatchTab.selectedTab === 1);
  const openFilter = () => {
    HapticsHelper.runHapticImpact();
    if (showsMovies) navigation.navigate('FilterMoviePage', {sortOrder: true, displayOrder: false});
    else navigation.navigate('FilterEpisodePage');
  };
  const openSearch = () => {
    HapticsHelper.runHapticImpact();
    navigation.navigate('SearchListPage');
  };
  // Made once for both sides of the header; only one of them shows it, depending on the platform.
  const filter = (
    <OpacityTouchable
      label={getString(showsMovies ? 'Movies.filter.title' : 'Shows.filter.connectedUser.title')}
      onPress={openFilter}
      style={styles.filter}
    >
      <Icon name="filter" size={22} />
    </OpacityTouchable>
  );
  // The title is a component with its own selectors, so a changed count renders the title without
  // rendering this page and its list.
  useHeader({
    headerTitle: () => <EpisodesListTitle of={showsMovies ? 'movies' : 'episodes'} />,
    headerLeft: isIos ? () => filter : undefined,
    headerRight: () => (
      <View style={styles.right}>
        {!isIos && filter}
        <HeaderRight icon="search" title={getString('Search.placeholder.title')} onPress={openSearch} />
      </View>
    ),
  });

  // The store outlives the page, so without this a page opened anew would show the tab that was
  // selected last.
  useEffect(() => {
    // The tab always starts with the episodes.
    void AppStore.dispatch({type: 'EPISODES_LIST_SELECTED_TAB', payload: {selectedTab: 0}});
  }, []);
  usePlatforms();
  useTimedQuestions('EpisodesListPage');

  // Only the selected list is mounted, so a change of tab drops the other's local state.
  return showsMovies ? <MoviesToWatchList /> : <EpisodesToWatchList />;
}

/** "1,234 episodes to watch": it counts down with every tick. */
function EpisodesListTitle({of}: {of: 'movies' | 'episodes'}) {
  // Both follow the row that was ticked.
  const episodes = useDeferredValue(
    useSelector(state => Number(getUser(state)?.stats?.episodes_to_watch ?? 0)),
  );
  // Deferred, so React may first render with the old count and bring the new one in a later, less
  // urgent render.
  const movies = useDeferredValue(useSelector(countMoviesToWatch));
  // Both counts are read above, whichever is shown, because hooks must run in the same order at
  // every render.
  const count = of === 'episodes' ? episodes : movies;
  const title = of === 'episodes' ? 'Router.episodesList.title' : 'Router.moviesList.title';
  // At zero, or before the stats are known, the title stands without a number.
  return (
    <TextHeading role="heading" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} noResize>
      {count > 0 ? counted(title, count) : getString(title)}
    </TextHeading>
  );
}

const styles = StyleSheet.create({
  right: {flexDirection: 'row'},
  filter: {
    width: APP_HEADER_BUTTON,
    height: APP_HEADER_BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
