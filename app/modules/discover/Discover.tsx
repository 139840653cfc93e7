import {useNavigation} from '@react-navigation/native';
import {type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeIn} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {List, LoadSign} from '#/app/components/ui/list';
import {
  type CarouselTitle,
  PosterCarousel,
  PosterCarouselPlaceholders,
} from '#/app/components/ui/posterCarousel';
import {TitledSection} from '#/app/components/ui/titledSection';
import {formatString, getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {AppStorage} from '#/app/services/storage';
import {AppStore, useSelector} from '#/app/store';
import {getCountry, getOwnPlatforms, platformOf} from '#/app/store/selectors/platforms';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN} from '#/app/theme/layout';
import {getUserUpcomingMovies} from '#/sdk/movies/selectors';
import {getPlatformsServices} from '#/sdk/platforms/selectors';
import type {Show} from '#/sdk/shows/types';
import {RecommendationButton} from '../recommendations/RecommendationButton';
import {fetchPlatformShows} from './platformShows';
import {fetchMovies, fetchTrendingShows, hasTrendingShows, SHOWS_FOR_CARDS, useTrendingShows} from './titles';

const MOST_SHOWN = 10;
/** These are all in view. */
const TOO_FEW_FOR_MORE = 3;

interface Section {
  title: string;
  kind: 'show' | 'movie';
  titles: readonly CarouselTitle[];
  onMore?: () => void;
}

/** What is popular and new, on the member's own platforms before all. `top` stands above it. */
export function Discover({top}: {top?: ReactNode}) {
  const push = usePush();
  const country = useSelector(getCountry);
  const own = useSelector(getOwnPlatforms);
  const services = useSelector(state => getPlatformsServices(state));
  const trending = useTrendingShows();
  const movies = useSelector(getUserUpcomingMovies);
  const [byPlatform, setByPlatform] = useState(() => AppStorage.discoverPlatformsShows.get());
  // All at once, so that none is pushed down by one that comes later.
  const [isKnown, setIsKnown] = useState(Object.keys(byPlatform).length > 0);
  const load = useLoad(async () => {
    // Once in each run of the app, and again after a failure.
    const isLoaded = AppStore.getState().search.discoverLoaded || (await loadAll());
    // Another page may have found them, and a failure may have left out only some.
    setByPlatform(AppStorage.discoverPlatformsShows.get());
    setIsKnown(true);
    return isLoaded || undefined;
  }, []);
  const navigation = useNavigation();
  const renew = useEffectEvent(() => {
    if (load.state !== 'loading' && !AppStore.getState().search.discoverLoaded) void load.again();
  });
  useEffect(() => navigation.addListener('focus', () => renew()), [navigation]);
  /** A service that the member no longer has. */
  const isOver = (platformId: number) =>
    services.some(({id, subscribed}) => id === platformId && !subscribed);

  const ofShows = (
    title: string,
    shows: readonly Show[],
    onMore: () => void,
    platforms?: readonly number[],
  ): Section => ({
    title,
    kind: 'show',
    titles: shows
      .slice(0, MOST_SHOWN)
      .map(show => ({...show, platform: platformOf(show, country, platforms)})),
    onMore: shows.length > TOO_FEW_FOR_MORE ? onMore : undefined,
  });
  const sections: Section[] = [
    ofShows(getString('Discover.shows.member'), trending, () => push('ShowDiscoverPage')),
    ...Object.entries(byPlatform).map(([id, {name, shows}]) => {
      const title = formatString('Discover.platform.member', name);
      const platformId = Number(id);
      if (isOver(platformId)) return {title, kind: 'show' as const, titles: []};
      const openAll = () => push('DiscoverPlatformsShowsPage', {title, shows, platformId});
      return ofShows(title, shows, openAll, [platformId, ...own]);
    }),
    {
      title: getString('Movies.discover.theater'),
      kind: 'movie',
      titles: movies.slice(0, MOST_SHOWN),
      onMore: () => push('MovieDiscoverPage'),
    },
  ];
  const shown = isKnown ? sections.filter(({titles}) => titles.length > 0) : [];
  return (
    <List
      data={shown}
      keyOf={({title}) => title}
      load={load}
      loading={<PosterCarouselPlaceholders />}
      header={
        <>
          {top}
          <View style={styles.recommendation}>
            <RecommendationButton />
          </View>
        </>
      }
      footer={shown.length > 0 && load.state === 'failed' && <LoadSign {...load} />}
      contentStyle={styles.page}
      renderItem={({title, kind, titles, onMore}) => (
        <AnimatedEntryView entering={FadeIn.duration(250)}>
          <TitledSection title={title} onMore={onMore} isLast>
            <PosterCarousel
              kind={kind}
              titles={titles}
              onPress={({id, title}) =>
                kind === 'show'
                  ? push('ShowPagePage', {showId: id, title})
                  : push('MoviePagePage', {movieId: id, title})
              }
            />
          </TitledSection>
        </AnimatedEntryView>
      )}
    />
  );
}

/** Resolves with whether all has come. */
async function loadAll(): Promise<boolean> {
  const {moviesDiscover} = AppStore.getState();
  await AppStore.dispatch({type: 'CLEAR_ONBOARDING_SHOWS'});
  const [isWhole, shows] = await Promise.all([
    fetchPlatformShows(),
    hasTrendingShows() || fetchTrendingShows(SHOWS_FOR_CARDS),
    moviesDiscover.upcoming || fetchMovies('upcoming'),
  ]);
  if (!isWhole || !shows) return false;
  await AppStore.dispatch({type: 'ON_LOAD_DISCOVER', payload: {discoverLoaded: true}});
  return true;
}

const styles = StyleSheet.create({
  page: {paddingBottom: 2 * MARGIN},
  recommendation: {padding: MARGIN, paddingBottom: 0},
});
