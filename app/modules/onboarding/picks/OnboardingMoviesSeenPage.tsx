import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {saveProgress} from '#/app/session/onboardingProgress';
import {handle} from '#/app/store/handle';
import {usePagedList} from '#/app/store/usePages';
import {usePicksHeader} from '../usePicksHeader';
import {PickGrid, PickPage} from './PickPage';
import {PER_PAGE} from './perPage';

/** The member picks movies that they have watched. */
export function OnboardingMoviesSeenPage({navigation}: ScreenProps<'OnboardingMoviesSeenPage'>) {
  usePicksHeader('moviesSeen', {
    title: getString('Onboarding.add.movies'),
    search: {
      page: 'MoviesSeenSearchPage',
      title: getString('Onboarding.movies.search.placeholder'),
      testID: 'OnboardingView_addMoviesSeen_searchButton',
    },
  });
  const movies = usePagedList(PER_PAGE, async (offset, limit) => {
    const page = Math.ceil(offset / limit);
    const answer = await handle('movies').doFetchDiscoverMovies({type: 'popular', page, limit});
    return answer?.payload.movies;
  });
  function next() {
    saveProgress('WelcomeMoviesNotSeenPage');
    navigation.navigate('WelcomeMoviesNotSeenPage');
  }
  const isEmpty = !movies.data?.length && movies.load.state !== 'loading';
  return (
    <PickPage list="moviesSeen" isEmpty={isEmpty} onNext={next} testID="OnboardingView_addMoviesSeen">
      <PickGrid list="moviesSeen" {...movies} onRefresh={undefined} />
    </PickPage>
  );
}
