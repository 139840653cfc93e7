import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {TitlePoster} from '#/app/components/ui/picture';
import {PlatformBadge, usePosterGrid} from '#/app/components/ui/poster';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {PulsingView} from '#/app/components/ui/transition';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {getCountry, platformOf} from '#/app/store/selectors/platforms';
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

/** What many watch now, as the home shows it, which loads it in its turn. */
export function TrendingTitles() {
  const shows = useTrendingShows();
  const movies = useSelector(getUserUpcomingMovies);
  const country = useSelector(getCountry);
  const push = usePush();
  const title = getTrendingTitle();
  // One show more than movies: three posters on phones, five or seven on tablets.
  const movieCount = Math.floor(usePosterGrid().columns / 2);
  const count = 2 * movieCount + 1;
  const width = Math.floor((useWindow().width - 2 * MARGIN - (count + 1) * GAP) / count);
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
            <TextSmall font="bold" color={Colors.paleText}>
              {getString('Agenda.agenda.discover')}
            </TextSmall>
            <TextHeading font="bold">{title}</TextHeading>
          </View>
          <TextLabel color={Colors.paleText}>{getString('List.section.more')}</TextLabel>
          <Icon name="chevronRight" size={16} color={Colors.paleText} />
        </View>
        <View style={styles.posters}>
          {[...Array(movieCount + 1).keys()].map(place => {
            const show = shows[place];
            const platform = show && platformOf(show, country);
            return <Poster key={place} kind="show" title={show} platform={platform} width={width} />;
          })}
          {[...Array(movieCount).keys()].map(place => (
            <Poster key={place} kind="movie" title={movies[place]} width={width} />
          ))}
        </View>
      </LinearGradient>
    </OpacityTouchable>
  );
}

interface PosterProps {
  kind: 'show' | 'movie';
  /** Undefined while it loads. */
  title?: {id: number; title: string; poster?: string | null};
  /** Where it can be watched. */
  platform?: {id: number | string};
  width: number;
}

const Poster = ({kind, title, platform, width}: PosterProps) =>
  title ? (
    <View>
      <TitlePoster kind={kind} title={title} width={width} style={styles.poster} />
      {platform && <PlatformBadge id={Number(platform.id)} />}
    </View>
  ) : (
    <PulsingView style={[styles.poster, styles.waiting, {width, height: 1.5 * width}]} />
  );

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
