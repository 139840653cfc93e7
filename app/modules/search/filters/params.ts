/*
 * Counts the chosen search filters and turns them into request parameters. Both jobs read the
 * search section of the filters in the store, where lists of choices sit beside the switch
 * FILTER_SEARCH_ENABLED. `searchAll` asks `areFiltersOn` for a kind first and then spreads the
 * result of `paramsOf` into its request; `paramsOf` doesn't look at the switch itself, so that
 * order matters.
 */
import type {FilterSections, SearchChoice} from '#/app/services/storage/filters';
import type {RootState} from '#/app/store';

export type SearchFilters = FilterSections['search'];
export type FilterList = Exclude<keyof SearchFilters, 'FILTER_SEARCH_ENABLED'>;
/**
 * Spelled as in the field names, because `countFilters` matches a kind as part of a prefix.
 */
export type Kind = 'SHOWS' | 'MOVIES';

/** How many filters are chosen for one kind, or for both. */
export const countFilters = (filters: SearchFilters, kind: Kind | '' = ''): number =>
  Object.entries(filters).reduce(
    (count, [name, chosen]) =>
      Array.isArray(chosen) && name.startsWith(`FILTER_SEARCH_${kind}`) ? count + chosen.length : count,
    0,
  );

/** Whether the filters apply. What the sort is counts too. */
export const areFiltersOn = (filters: SearchFilters, kind?: Kind) =>
  filters.FILTER_SEARCH_ENABLED && countFilters(filters, kind) > 0;

export const getFilters = ({filters}: RootState) => filters.search;
/**
 * With the switch off this is 0 even while lists are filled. With it on, two genres and one sort
 * make 3.
 */
export const getFilterCount = (state: RootState) =>
  areFiltersOn(getFilters(state)) ? countFilters(getFilters(state)) : 0;

/** An empty list isn't sent. */
const joined = (chosen: SearchChoice[], field: (choice: SearchChoice) => string | number) =>
  chosen.length > 0 ? chosen.map(field).join(',') : undefined;
const idOf = ({id}: SearchChoice) => id;
const keyOf = ({key}: SearchChoice) => key;
const textOf = ({text}: SearchChoice) => text;

/** The filters by the service's names for them. */
export const paramsOf = {
  // Two genres with the keys 3 and 9 become '3,9'; with none chosen the field is undefined.
  SHOWS: (filters: SearchFilters) => ({
    svods: joined(filters.FILTER_SEARCH_SHOWS_PLATFORMS, idOf),
    genres: joined(filters.FILTER_SEARCH_SHOWS_GENRES, keyOf),
    diffusions: joined(filters.FILTER_SEARCH_SHOWS_DIFFUSIONS, keyOf),
    creations: joined(filters.FILTER_SEARCH_SHOWS_YEARS, textOf),
    chaines: joined(filters.FILTER_SEARCH_SHOWS_CHAINES, textOf),
    duration: joined(filters.FILTER_SEARCH_SHOWS_DUREES, keyOf),
    pays: joined(filters.FILTER_SEARCH_SHOWS_COUNTRIES, keyOf),
    autres: joined(filters.FILTER_SEARCH_SHOWS_OPTIONS, keyOf),
    tri: joined(filters.FILTER_SEARCH_SHOWS_SORT, keyOf),
  }),
  // Years go out as `releases` here, not as `creations`. In `casting`, 'Ann Lee Ray' becomes
  // 'Ann_Lee Ray', since a string pattern replaces one match.
  MOVIES: (filters: SearchFilters) => ({
    svods: joined(filters.FILTER_SEARCH_MOVIES_PLATFORMS, idOf),
    genres: joined(filters.FILTER_SEARCH_MOVIES_GENRES, keyOf),
    diffusions: joined(filters.FILTER_SEARCH_MOVIES_DIFFUSIONS, keyOf),
    releases: joined(filters.FILTER_SEARCH_MOVIES_YEARS, textOf),
    // The service reads only the first blank of a name in this form.
    casting: joined(filters.FILTER_SEARCH_MOVIES_CASTING, ({text}) => text.replace(' ', '_')),
    autres: joined(filters.FILTER_SEARCH_MOVIES_OPTIONS, keyOf),
    tri: joined(filters.FILTER_SEARCH_MOVIES_SORT, keyOf),
  }),
};
