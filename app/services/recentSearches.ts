import {AppStorage} from './storage';
import {VISITOR} from './storage/places';

const KEPT = 50;

/** Keeps a text that was searched for. The newest comes first, and each text once. */
export function keepSearch(text: string, account: string) {
  const others = AppStorage.recentSearch.get(account).filter(other => other !== text);
  AppStorage.recentSearch.set([text, ...others].slice(0, KEPT), account);
}

/** Takes what a visitor has searched for along to their account. */
export function moveRecentSearches(account: string) {
  for (const text of AppStorage.recentSearch.get(VISITOR).toReversed()) keepSearch(text, account);
  AppStorage.recentSearch.remove(VISITOR);
}
