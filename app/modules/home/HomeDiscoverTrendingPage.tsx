import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {MoviePosterCell, usePosterGrid} from '#/app/components/ui/poster';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {MARGIN} from '#/app/theme/layout';
import {getUserUpcomingMovies} from '#/sdk/movies/selectors';
import {useTrendingShows} from '../discover/titles';
import {ShowCell} from '../titles/ShowCell';
import {getTrendingTitle} from './trending';

const ROWS = 2;

/** Some shows that many watch and some movies that are soon in theaters, with the way to all of them. */
export function HomeDiscoverTrendingPage() {
  useHeader({title: getTrendingTitle()});
  const push = usePush();
  const count = ROWS * usePosterGrid().columns;
  const shows = useTrendingShows().slice(0, count);
  const movies = useSelector(getUserUpcomingMovies).slice(0, count);
  return (
    <TLContainer>
      <List
        data={['shows', 'movies'] as const}
        keyOf={kind => kind}
        renderItem={kind =>
          kind === 'shows' ? (
            <TitledSection
              title={getString('Discover.shows.member')}
              onMore={() => push('ShowDiscoverPage')}
              isLast
            >
              <View style={styles.posters}>
                {shows.map((show, index) => (
                  <ShowCell key={show.id} show={show} index={index} />
                ))}
              </View>
            </TitledSection>
          ) : (
            <TitledSection
              title={getString('Movies.discover.theater')}
              onMore={() => push('MoviesUpcomingPage')}
              isLast
            >
              <View style={styles.posters}>
                {movies.map(({id, title, poster}, index) => (
                  <MoviePosterCell key={id} id={id} title={title} imageUrl={poster} index={index} />
                ))}
              </View>
            </TitledSection>
          )
        }
      />
    </TLContainer>
  );
}

const styles = StyleSheet.create({
  posters: {flexDirection: 'row', flexWrap: 'wrap', marginBottom: -MARGIN / 2},
});
