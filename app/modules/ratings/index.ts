import type {Routes} from '#/app/services/routes';
import type {Show} from '#/sdk/shows/types';

/** What other screens ask of the ratings. */
export interface Ratings {
  /** Asks for a rating in the app's store when that is due. Nobody waits for it. */
  checkAndDisplayRating(): void;
  /** Offers to rate a show that the member has finished. */
  loadShow(show: Show): void;
  /** Offers to rate what was just marked. */
  loadJustMarkedEpisodes(): void;
  /** Opens the carousel of everything that the member has watched and not rated. */
  loadMoreUnratedEpisodes(): void;
  review(title: Routes['AddReviewPage']): void;
}

/** Their own screens are still to come. Until then nothing that leads to them is drawn. */
export const ratings: Ratings | undefined = undefined;
