import {AppStorage} from './storage';

/** Asks the member now and then to rate the app in the system's store. */
export const AppRatingPrompt = {
  /** One more start of the app, or as many as given. The question comes up at the tenth. */
  compute(count = AppStorage.getRatingLaunchCount() + 1) {
    if (AppStorage.getDisplayRatingModule()) AppStorage.setRatingLaunchCount(count);
  },
};
