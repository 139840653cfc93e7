import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import type {Found} from '../engine/documents';

/** A tab of the results. The first shows some of everything. */
export type Tab = 'overview' | keyof Found;

/** What was found, in the order of the tabs. */
export const kindsOf = (found: Found) =>
  (['shows', 'movies', 'persons', 'articles'] as const).filter(kind => found[kind].length > 0);

export function titleOfTab(tab: Tab): string {
  if (tab === 'shows') return titleOf('Feed.show.type');
  if (tab === 'movies') return titleOf('Feed.movie.type');
  const others = {
    overview: 'Movies.discover.popular',
    persons: 'Search.filters.type.casting',
    articles: 'Home.news.title',
  } as const;
  return getString(others[tab]);
}
