import {AppRatingPrompt} from '#/app/services/appRating';
import {NavigationService} from '#/app/services/navigation';
import {ask} from '#/app/services/questions';
import type {Routes} from '#/app/services/routes';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Season, Show} from '#/sdk/shows/types';

/** Whether the member wants to be asked about what they have watched. */
const wantsToRate = () => AppStore.getState().filters.profile.FILTER_PROFILE_OPTION_NOTATION;
/** Whether they were told that they would be. */
const isWelcomed = () => AppStore.getState().visited.RatingEpisodes;

/** What other screens ask of the ratings. While the member is asked something, nothing else is. */
export const ratings = {
  /** Asks for a rating in the app store if it is time for that. */
  checkAndDisplayRating: AppRatingPrompt.check,

  /** Offers to rate a show that the member has finished. */
  askAboutShow(show: Show) {
    if (wantsToRate()) ask({kind: 'show', show});
  },
  /** Offers to rate a season that they have just finished. */
  askAboutSeason(show: Show, season: Season) {
    if (wantsToRate() && isWelcomed()) ask({kind: 'season', show, season});
  },
  /** Offers to rate what was just marked, if that disturbs nobody by then. */
  async askAboutJustMarked(isQuiet: () => boolean) {
    const answer = await handle('shows').doFetchUnratedEpisodes({date: 'yesterday'});
    if (answer?.payload.episodes.length && wantsToRate() && isWelcomed() && isQuiet()) {
      ask({kind: 'episodes', isAll: false});
    }
  },
  /** Everything that they have watched and not rated. */
  askAboutAllEpisodes: () => void ask({kind: 'episodes', isAll: true}),
  askAboutAllShows: () => void ask({kind: 'shows', isAll: true}),

  /** Asks how far the member is with a show that is being added. `onShown` runs once the sheet is there. */
  askAboutProgress: (show: Show, onShown: () => void) => void ask({kind: 'progress', show, onShown}),
};

/** Opens the review of what is being marked, if the member wants to be asked. */
export function offerReview(title: Routes['AddReviewPage']) {
  if (wantsToRate()) NavigationService.navigate('AddReviewPage', title);
}
