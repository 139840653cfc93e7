/*
 * Shows a few upcoming and popular movies, each kind with a way to its full list. The movies reach
 * the sections through store selectors, while what the load resolves with only tells whether both
 * lists are there. A refresh asks for both again, whatever the store holds.
 */
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {MoviePosterCell} from '#/app/components/ui/poster';
import {useTopOnTabPress} from '#/app/components/ui/topOnTabPress';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {AppStore, useSelector} from '#/app/store';
import {useLoad} from '#/app/store/useLoad';
import {getUserPopularMovies, getUserUpcomingMovies} from '#/sdk/movies/selectors';
import {MovieSections} from './MovieSections';
import {fetchMovies} from './titles';

/** Movies that the member doesn't have yet. */
export function MovieDiscoverPage() {
  useHeader({title: getString('Discover.movies.member')});
  const push = usePush();
  const load = useLoad(async () => {
    // Read when the load runs, not at render, so that another try sees the list that has come
    // since.
    const {moviesDiscover} = AppStore.getState();
    // A list in the store stands for its answer, even an empty one, since an empty array is
    // truthy.
    const answers = await Promise.all([
      moviesDiscover.upcoming || fetchMovies('upcoming'),
      moviesDiscover.popular || fetchMovies('popular'),
    ]);
    return answers.every(Boolean) || undefined;
  }, []);
  return (
    <TLContainer>
      <MovieSections
        ref={useTopOnTabPress()}
        upcoming={useSelector(getUserUpcomingMovies)}
        popular={useSelector(getUserPopularMovies)}
        load={load}
        onRefresh={() => Promise.all([fetchMovies('upcoming'), fetchMovies('popular')])}
        onMore={kind => push(kind === 'upcoming' ? 'MoviesUpcomingPage' : 'MoviesPopularPage')}
        renderMovie={({id, title, poster}, index) => (
          <MoviePosterCell key={id} id={id} title={title} imageUrl={poster} index={index} />
        )}
      />
    </TLContainer>
  );
}
