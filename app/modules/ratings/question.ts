import {useSyncExternalStore} from 'react';
import type {Season, Show} from '#/sdk/shows/types';

/** What the app can ask a member by itself, each in a sheet over the screen. */
export type Question =
  /** What they thought of episodes: the latest ones, or all that they haven't rated. */
  | {kind: 'episodes'; isAll: boolean}
  | {kind: 'shows'; isAll: boolean}
  | {kind: 'show'; show: Show}
  | {kind: 'season'; show: Show; season: Season}
  /** How far they are with a show. `onClosed` runs once the sheet has gone, in whatever way. */
  | {kind: 'progress'; show: Show; onClosed: () => void}
  | {kind: 'platforms'}
  /** Whether they want to be asked at all. */
  | {kind: 'welcome'}
  /** Whether they tell something about themselves. */
  | {kind: 'userData'};

let question: Question | undefined;
const listeners = new Set<() => void>();

function put(next: Question | undefined) {
  question = next;
  for (const listener of listeners) listener();
}

/** Returns false if the member is being asked something else. */
export function ask(next: Question): boolean {
  if (question) return false;
  put(next);
  return true;
}

export const isAsking = () => question !== undefined;
export const endQuestion = () => put(undefined);

function follow(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
const getQuestion = () => question;
export const useQuestion = () => useSyncExternalStore(follow, getQuestion, getQuestion);
