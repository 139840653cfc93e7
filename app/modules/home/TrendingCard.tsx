import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {TitlePoster} from '#/app/components/ui/picture';
import {usePosterGrid} from '#/app/components/ui/poster';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {PulsingView} from '#/app/components/ui/transition';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextHeading, TextLabel, TextSmall} from '#/app/theme/typography';
import {getUserUpcomingMovies} from '#/sdk/movies/selectors';
import {useTrendingShows} from '../discover/titles';
import {getTrendingTitle, loadTrending} from './trending';

/** What many watch now, and the next movies: a glance that leads to all of them. Loads by itself. */
export function TrendingCard() {
  const hasTitles = useSelector(({showsDiscoverPlatforms, moviesDiscover}) =>
    Boolean(showsDiscoverPlatforms.length && moviesDiscover.upcoming?.length),
  );
  // Again only when a list that was filled has become empty.
  useLoad(loadTrending, [hasTitles]);
  return <TrendingTitles />;
}

/** The same on the home, which loads it in its turn. */
export function TrendingTitles() {
  const shows = useTrendingShows();
  const movies = useSelector(getUserUpcomingMovies);
  const {columns} = usePosterGrid();
  const width = Math.floor((useWindow().width - 2 * MARGIN - (columns + 1) * GAP) / columns);
  const push = usePush();
  const title = getTrendingTitle();
  const movieCount = Math.floor(columns / 2);
  const showCount = columns - movieCount;
  const poster = (kind: 'show' | 'movie', titles: readonly {id: number; title: string}[], index: number) => {
    const found = titles[index];
    return found ? (
      <TitlePoster key={`${kind} ${index}`} kind={kind} title={found} width={width} style={styles.poster} />
    ) : (
      <PulsingView
        key={`${kind} ${index}`}
        style={[styles.poster, styles.waiting, {width, height: 1.5 * width}]}
      />
    );
  };
  return (
    <OpacityTouchable
      label={title}
      activeOpacity={0.85}
      onPress={() => push('HomeDiscoverTrendingPage')}
      style={styles.card}
    >
      <LinearGradient colors={[Colors.darkNavBar, Colors.darkGrey]} style={styles.ground}>
        <View style={styles.head}>
          <View style={styles.words}>
            <TextSmall font="bold" color={Colors.lightText}>
              {getString('Agenda.agenda.discover')}
            </TextSmall>
            <TextHeading font="bold">{title}</TextHeading>
          </View>
          <TextLabel color={Colors.lightText}>{getString('List.section.more')}</TextLabel>
          <Icon name="chevronRight" size={16} color={Colors.lightText} />
        </View>
        <View style={styles.posters}>
          {Array.from({length: showCount}, (_, index) => poster('show', shows, index))}
          {Array.from({length: movieCount}, (_, index) => poster('movie', movies, index))}
        </View>
      </LinearGradient>
    </OpacityTouchable>
  );
}

const GAP = 12;

const styles = StyleSheet.create({
  card: {margin: MARGIN, borderRadius: Corners.large, overflow: 'hidden'},
  ground: {padding: GAP, gap: GAP},
  head: {flexDirection: 'row', alignItems: 'center', gap: 2},
  words: {flex: 1, gap: 2},
  posters: {flexDirection: 'row', gap: GAP},
  poster: {borderRadius: Corners.medium},
  waiting: {backgroundColor: Colors.empty},
});
