import type {Routes} from '#/app/services/routes';
import {AppStore} from '#/app/store';
import type {Season, Show} from '#/sdk/shows/types';

/** What other screens ask of the ratings. */
export interface Ratings {
  /** Asks for a rating in the app store if it is time for that. */
  checkAndDisplayRating(): void;
  /** Offers to rate a show that the member has finished. */
  loadShow(show: Show): void;
  /**
   * Asks how far the member is with a show, after it was added. `onShown` runs once the sheet is there and `onClosed` once
   * it has gone, in whatever way. If one is open already, nothing happens.
   */
  loadProgress(show: Show, steps: {onShown: () => void; onClosed: () => void}): void;
  /** Offers to rate a season that the member has just finished. */
  loadSeason(show: Show, season: Season): void;
  /** Offers to rate what was just marked. */
  loadJustMarkedEpisodes(): void;
  /** Opens the carousel of everything that the member has watched and not rated. */
  loadMoreUnratedEpisodes(): void;
  review(title: Routes['AddReviewPage']): void;
}

/** Undefined until the screens exist. Whatever leads to them is hidden. */
export const ratings: Ratings | undefined = undefined;

/** Opens the review of what is being marked, if the member wants to be asked. */
export function offerReview(title: Omit<Routes['AddReviewPage'], 'commentType'>) {
  if (!AppStore.getState().filters.profile.FILTER_PROFILE_OPTION_NOTATION) return;
  ratings?.review({...title, commentType: `COMMENT_TYPE_${title.type.toUpperCase()}`});
}
