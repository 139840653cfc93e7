/*
 * Notes each request for a rating on the fake phone, with no store involved.
 */
import {fakePhone} from '../fakePhone';

export const askForReview = async () => void fakePhone.recorded.reviews.push('asked');
