import {isAvailableAsync, requestReview} from 'expo-store-review';

/** Lets the system ask for a rating in its store. The system decides whether it does. */
export async function askForReview() {
  if (await isAvailableAsync()) await requestReview();
}
