import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';

interface OfPerson {
  personId: Id;
}

export const getPerson = (state: SdkState, {personId}: OfPerson) => entry(state.persons, personId);
export const getPersonArticles = (state: SdkState, {personId}: OfPerson) =>
  entry(state.personsArticles, personId);
