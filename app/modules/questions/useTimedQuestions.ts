import {useEffect, useEffectEvent} from 'react';
import {ask} from '#/app/services/questions';
import {AppStorage} from '#/app/services/storage';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useIsQuiet} from './useIsQuiet';

/** After the tab has come up. */
const PAUSE = 5000;

type Tab = 'HomePage' | 'EpisodesListPage';

/**
 * On a tab's first page: asks the member what is due, one thing at a time, if they are still there and do nothing else.
 * If not, it waits until the next start. Those who come to their episodes for the first time learn that they will be
 * asked, and from the next start on they are.
 */
export function useTimedQuestions(tab: Tab) {
  const isQuiet = useIsQuiet();
  const isSignedIn = useSelector(({user}) => Boolean(user.token));
  const begin = useEffectEvent(() => {
    const {filters, visited} = AppStore.getState();
    const isOn = AppStorage.enablePlatformsFeatureCheck.get();
    if (tab === 'EpisodesListPage') {
      AppStorage.enablePlatformsFeatureCheck.set(true);
      if (!visited.RatingEpisodes) return setTimeout(() => isQuiet() && ask({kind: 'welcome'}), PAUSE);
    } else if (filters.profile.FILTER_TAB_ORDER !== 'FILTER_TAB_HOME') return;
    return isOn ? setTimeout(askWhatIsDue, PAUSE, tab, isQuiet) : undefined;
  });
  useEffect(() => {
    if (!isSignedIn) return;
    const timer = begin();
    return () => clearTimeout(timer);
  }, [isSignedIn]);
}

async function askWhatIsDue(tab: Tab, isQuiet: () => boolean) {
  const {visited} = AppStore.getState();
  if (!isQuiet()) return;
  if (AppStorage.platformsFeatureCheck.get()) {
    // Nobody is asked about a list that didn't come. It is still due then.
    const answer = await handle('platforms').doFetchPlatformsServices();
    if (!answer?.payload.services.length || !isQuiet()) return;
    AppStorage.platformsFeatureCheck.set();
    // Not both on one day.
    AppStorage.socioDemoModaleCheck.set();
    ask({kind: 'platforms'});
  } else if (!visited.SocioDemo && AppStorage.socioDemoModaleCheck.get()) ask({kind: 'userData'});
  else if (visited.RatingEpisodes) await askForRatings(tab, isQuiet);
}

/** Yesterday's episodes or, if there are none, the shows that were finished this month. */
async function askForRatings(tab: Tab, isQuiet: () => boolean) {
  const {ratingFeatureCheck, ratingLastShowsFeatureCheck} = AppStorage;
  const wantsToRate = AppStore.getState().filters.profile.FILTER_PROFILE_OPTION_NOTATION;
  const isEpisodesDue = ratingFeatureCheck.get();
  if (isEpisodesDue) ratingFeatureCheck.set();
  // The home page leaves the cards to the list of episodes.
  if (tab === 'HomePage' && (wantsToRate || !isEpisodesDue)) return;
  if (isEpisodesDue && wantsToRate) {
    const answer = await handle('shows').doFetchUnratedEpisodes({date: 'yesterday'});
    if (answer?.payload.episodes.length) {
      if (isQuiet()) ask({kind: 'episodes', isAll: false});
      else ratingFeatureCheck.remove();
      return;
    }
  }
  if (!ratingLastShowsFeatureCheck.get()) return;
  ratingLastShowsFeatureCheck.set();
  if (!wantsToRate) return;
  const answer = await handle('shows').doFetchUnratedShows({date: 'month'});
  if (!answer?.payload.shows.length) return;
  if (isQuiet()) ask({kind: 'shows', isAll: false});
  else ratingLastShowsFeatureCheck.remove();
}
