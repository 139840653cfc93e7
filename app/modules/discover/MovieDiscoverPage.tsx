import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {MoviePosterCell, PosterPlaceholders, usePosterGrid} from '#/app/components/ui/poster';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {AppStore, useSelector} from '#/app/store';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN} from '#/app/theme/layout';
import {getUserPopularMovies, getUserUpcomingMovies} from '#/sdk/movies/selectors';
import type {Movie} from '#/sdk/movies/types';
import {fetchMovies} from './titles';
import {useTopOnTabPress} from './useTopOnTabPress';

/** Some movies that are soon in theaters and some that are popular, with the way to all of them. */
export function MovieDiscoverPage() {
  useHeader({title: getString('Discover.movies.member')});
  const push = usePush();
  const upcoming = useSelector(getUserUpcomingMovies);
  const popular = useSelector(getUserPopularMovies);
  const load = useLoad(async () => {
    const {moviesDiscover} = AppStore.getState();
    const answers = await Promise.all([
      moviesDiscover.upcoming || fetchMovies('upcoming'),
      moviesDiscover.popular || fetchMovies('popular'),
    ]);
    return answers.every(Boolean) || undefined;
  }, []);

  const sections = [
    {
      id: 'upcoming',
      title: getString('Movies.discover.theater'),
      movies: upcoming,
      page: 'MoviesUpcomingPage',
    },
    {id: 'popular', title: getString('Movies.discover.popular'), movies: popular, page: 'MoviesPopularPage'},
  ] as const;
  return (
    <TLContainer>
      <List
        ref={useTopOnTabPress()}
        data={sections.filter(({movies}) => movies.length > 0)}
        keyOf={({id}) => id}
        load={load}
        loading={<PosterPlaceholders />}
        onRefresh={() => Promise.all([fetchMovies('upcoming'), fetchMovies('popular')])}
        renderItem={({title, movies, page}) => (
          <TitledSection title={title} onMore={() => push(page)} isLast>
            <Posters movies={movies} />
          </TitledSection>
        )}
      />
    </TLContainer>
  );
}

/** Full rows. */
function Posters({movies}: {movies: readonly Movie[]}) {
  const {columns} = usePosterGrid();
  const rows = columns === 3 ? 3 : 2;
  return (
    <View style={styles.posters}>
      {movies.slice(0, rows * columns).map(({id, title, poster}, index) => (
        <MoviePosterCell key={id} id={id} title={title} imageUrl={poster} index={index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  posters: {flexDirection: 'row', flexWrap: 'wrap', marginBottom: -MARGIN / 2},
});
