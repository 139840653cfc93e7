import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import {saveProgress} from '#/app/session/onboardingProgress';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {usePagedList} from '#/app/store/usePages';
import {uniqueById} from '#/sdk/core/records';
import {usePicksHeader} from '../usePicksHeader';
import {PickGrid, PickPage} from './PickPage';
import {PER_PAGE} from './perPage';

/** The member picks shows that they watch or want to watch. */
export function OnboardingShowsPage({navigation}: ScreenProps<'OnboardingShowsPage'>) {
  usePicksHeader('shows', {
    title: getString('Onboarding.add.shows'),
    narrowedTitle: count => titleOf('Onboarding.shows.navBar', count),
    search: {
      page: 'DiscoverShowSearchPage',
      title: getString('Onboarding.shows.search.placeholder'),
      testID: 'OnboardingView_addShows_searchButton',
    },
  });
  const shows = usePagedList(
    PER_PAGE,
    async (offset, limit) => {
      const answer = await handle('shows').doFetchShowsList({page: Math.ceil(offset / limit), limit});
      return answer?.payload.shows;
    },
    // The page before this one has asked for the first of them.
    uniqueById(AppStore.getState().welcome.onboardingShows),
  );
  function next() {
    const page =
      AppStore.getState().welcome.shows.length > 0 ? 'OnboardingEpisodesPage' : 'WelcomeMoviesSeenPage';
    saveProgress(page);
    navigation.navigate(page);
  }
  const isEmpty = !shows.data?.length && shows.load.state !== 'loading';
  return (
    <PickPage list="shows" isEmpty={isEmpty} onNext={next} testID="OnboardingView_addShows">
      <PickGrid list="shows" {...shows} onRefresh={undefined} />
    </PickPage>
  );
}
