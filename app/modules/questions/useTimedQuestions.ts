import {useEffect, useEffectEvent} from 'react';
import {ask, isAsking} from '#/app/services/questions';
import {AppStorage} from '#/app/services/storage';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';

/** After the tab has come up. */
const PAUSE = 5000;

type Tab = 'HomePage' | 'EpisodesListPage';

/**
 * On a tab's first page: asks the member what is due, one thing at a time. Those who come to their episodes for the first
 * time learn that they will be asked, and from the next start on they are.
 */
export function useTimedQuestions(tab: Tab) {
  const isSignedIn = useSelector(({user}) => Boolean(user.token));
  const begin = useEffectEvent(() => {
    const {filters, visited} = AppStore.getState();
    const isOn = AppStorage.enablePlatformsFeatureCheck.get();
    if (tab === 'EpisodesListPage') {
      AppStorage.enablePlatformsFeatureCheck.set(true);
      if (!visited.RatingEpisodes) ask({kind: 'welcome'});
    } else if (filters.profile.FILTER_TAB_ORDER !== 'FILTER_TAB_HOME') return;
    return isOn ? setTimeout(askWhatIsDue, PAUSE, tab) : undefined;
  });
  useEffect(() => {
    if (!isSignedIn) return;
    const timer = begin();
    return () => clearTimeout(timer);
  }, [isSignedIn]);
}

async function askWhatIsDue(tab: Tab) {
  const {router, visited} = AppStore.getState();
  if (router.currentTab !== tab || isAsking()) return;
  if (AppStorage.platformsFeatureCheck.get()) {
    // Nobody is asked about a list that didn't come. It is still due then.
    const answer = await handle('platforms').doFetchPlatformsServices();
    if (!answer?.payload.services.length || AppStore.getState().router.currentTab !== tab || isAsking())
      return;
    AppStorage.platformsFeatureCheck.set();
    // Not both on one day.
    AppStorage.socioDemoModaleCheck.set();
    ask({kind: 'platforms'});
  } else if (!visited.SocioDemo && AppStorage.socioDemoModaleCheck.get()) ask({kind: 'userData'});
  else if (visited.RatingEpisodes) await askForRatings(tab);
}

/** Yesterday's episodes or, if there are none, the shows that were finished this month. */
async function askForRatings(tab: Tab) {
  const wantsToRate = AppStore.getState().filters.profile.FILTER_PROFILE_OPTION_NOTATION;
  const isEpisodesDue = AppStorage.ratingFeatureCheck.get();
  if (isEpisodesDue) AppStorage.ratingFeatureCheck.set();
  // The home page leaves the cards to the list of episodes.
  if (tab === 'HomePage' && (wantsToRate || !isEpisodesDue)) return;
  if (isEpisodesDue && wantsToRate) {
    const answer = await handle('shows').doFetchUnratedEpisodes({date: 'yesterday'});
    if (answer?.payload.episodes.length) return void ask({kind: 'episodes', isAll: false});
  }
  if (!AppStorage.ratingLastShowsFeatureCheck.get()) return;
  AppStorage.ratingLastShowsFeatureCheck.set();
  if (!wantsToRate) return;
  const answer = await handle('shows').doFetchUnratedShows({date: 'month'});
  if (answer?.payload.shows.length) ask({kind: 'shows', isAll: false});
}
