import type {Routes} from '#/app/services/routes';
import type {Show} from '#/sdk/shows/types';

/** What other screens ask of the ratings. */
export interface Ratings {
  /** Asks for a rating in the app store if it is time for that. */
  checkAndDisplayRating(): void;
  /** Offers to rate a show that the member has finished. */
  loadShow(show: Show): void;
  /** Offers to rate what was just marked. */
  loadJustMarkedEpisodes(): void;
  /** Opens the carousel of everything that the member has watched and not rated. */
  loadMoreUnratedEpisodes(): void;
  review(title: Routes['AddReviewPage']): void;
}

/** Undefined until the screens exist. Whatever leads to them is hidden. */
export const ratings: Ratings | undefined = undefined;
