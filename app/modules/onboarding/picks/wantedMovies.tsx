import {createSelector} from 'reselect';
import {getString} from '#/app/i18n';
import {MovieSections} from '#/app/modules/discover/MovieSections';
import {fetchMovies} from '#/app/modules/discover/titles';
import type {ScreenProps} from '#/app/services/routes';
import {saveProgress} from '#/app/session/onboardingProgress';
import {AppStore, type RootState, useSelector} from '#/app/store';
import {useLoad} from '#/app/store/useLoad';
import {NO_RECORDS} from '#/sdk/core/records';
import {getPopularMovies, getUpcomingMovies} from '#/sdk/movies/selectors';
import type {Movie} from '#/sdk/movies/types';
import {NextButtonRoom} from '../NextButton';
import {usePicksHeader} from '../usePicksHeader';
import {NothingToPick, PickGrid, PickPage} from './PickPage';
import {PickPoster} from './PickPoster';

const getUpcoming = (state: RootState) => getUpcomingMovies(state) ?? NO_RECORDS;
/** Without those that the member has picked as watched. */
const getPopular = createSelector(
  [getPopularMovies, (state: RootState) => state.welcome.moviesSeen],
  (popular, seen): readonly Movie[] => {
    const seenIds = new Set(seen.map(({id}) => id));
    return popular?.filter(({id}) => !seenIds.has(id)) ?? NO_RECORDS;
  },
);

/** The member picks movies that they want to watch. */
export function OnboardingMoviesNotSeenPage({navigation}: ScreenProps<'OnboardingMoviesNotSeenPage'>) {
  usePicksHeader('moviesNotSeen', {
    title: getString('Onboarding.add.wantedMovies'),
    search: {page: 'MoviesNotSeenSearchPage', title: getString('Onboarding.movies.search.placeholder')},
  });
  const load = useLoad(async () => {
    const upcoming = await fetchMovies('upcoming');
    // The page of watched movies has loaded some.
    const hasPopular = getPopular(AppStore.getState()).length > 0;
    return hasPopular || (await fetchMovies('popular')) ? upcoming : undefined;
  }, []);
  function next() {
    // Whoever brings a history from elsewhere may have an account already.
    const page = AppStore.getState().user.token ? 'WelcomePlatformsPage' : 'WelcomeRegisterPage';
    saveProgress(page);
    navigation.navigate(page);
  }
  const upcoming = useSelector(getUpcoming);
  const popular = useSelector(getPopular);
  const isEmpty = upcoming.length + popular.length === 0 && load.state !== 'loading';
  return (
    <PickPage list="moviesNotSeen" isEmpty={isEmpty} onNext={next} testID="OnboardingView_addMoviesNotSeen">
      <MovieSections
        upcoming={upcoming}
        popular={popular}
        load={load}
        empty={<NothingToPick {...load} />}
        footer={<NextButtonRoom />}
        onMore={kind =>
          navigation.navigate(kind === 'upcoming' ? 'MoviesNotSeenUpcomingPage' : 'MoviesNotSeenPopularPage')
        }
        renderMovie={(movie, index, kind) => (
          <PickPoster
            key={movie.id}
            list="moviesNotSeen"
            title={movie}
            index={index}
            testID={`movieNotSeen_${kind === 'upcoming' ? 0 : 1}:${index}`}
          />
        )}
      />
    </PickPage>
  );
}

export function MoviesNotSeenUpcomingPage() {
  usePicksHeader('moviesNotSeen', {
    title: getString('Movies.discover.theater'),
    search: {page: 'MoviesUpcomingSearchPage', title: getString('Onboarding.movies.search.placeholder')},
  });
  return (
    <PickPage list="moviesNotSeen">
      <PickGrid list="moviesNotSeen" data={useSelector(getUpcoming)} />
    </PickPage>
  );
}

export function MoviesNotSeenPopularPage() {
  usePicksHeader('moviesNotSeen', {
    title: getString('Movies.discover.popular'),
    search: {page: 'MoviesNotSeenSearchPage', title: getString('Onboarding.movies.search.placeholder')},
  });
  return (
    <PickPage list="moviesNotSeen">
      <PickGrid list="moviesNotSeen" data={useSelector(getPopular)} />
    </PickPage>
  );
}
