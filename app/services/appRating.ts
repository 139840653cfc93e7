import {AppStorage} from './storage';

/** Asks the member now and then to rate the app in the system's store. */
export const AppRatingPrompt = {
  /** Counts the starts of the app, or sets the count. The member is asked at the tenth. */
  compute(count = AppStorage.getRatingLaunchCount() + 1) {
    if (AppStorage.getDisplayRatingModule()) AppStorage.setRatingLaunchCount(count);
  },
};
