import {createValue, useValue} from '#/app/value';
import type {Season, Show} from '#/sdk/shows/types';

/** What the app can ask a member by itself, each in a sheet over the screen. */
export type Question =
  /** What they thought of episodes: the latest ones, or all that they haven't rated. */
  | {kind: 'episodes'; isAll: boolean}
  | {kind: 'shows'; isAll: boolean}
  | {kind: 'show'; show: Show}
  | {kind: 'season'; show: Show; season: Season}
  /** How far they are with a show. `onShown` runs once the sheet is there, also if it is closed at once. */
  | {kind: 'progress'; show: Show; onShown: () => void}
  | {kind: 'platforms'}
  /** Whether they want to be asked at all. */
  | {kind: 'welcome'}
  /** Whether they tell something about themselves. */
  | {kind: 'userData'};

const question = createValue<Question | undefined>(undefined);

/** Asks the member a question. Returns false if they are being asked something else. */
export function ask(next: Question): boolean {
  if (question.get()) return false;
  question.set(next);
  return true;
}

export const isAsking = () => question.get() !== undefined;
export const endQuestion = () => question.set(undefined);
export const useQuestion = () => useValue(question);
