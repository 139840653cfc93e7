import {getCurrentLang} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {handle, named} from '#/app/store/handle';
import {askEngine} from './engine/ask';
import {type Document, type Found, readArticle, readPerson, readTitle} from './engine/documents';
import {queries} from './engine/queries';
import {areFiltersOn, getFilters, paramsOf} from './filters/params';

/** Whether there is anything to search for. Filters alone are enough. */
export const canSearch = (text: string) =>
  text.trim() !== '' || areFiltersOn(getFilters(AppStore.getState()));

/**
 * Finds shows, movies, people and articles. Where the member has chosen filters, the service finds the shows or movies,
 * and the search engine the rest. Resolves with nothing after a failure.
 */
export const searchAll = (text: string): Promise<Found | undefined> =>
  AppStore.dispatch(named('searchAll', () => find(text.trim())));

async function find(text: string): Promise<Found | undefined> {
  const {user, filters} = AppStore.getState();
  const language = filters.profile.FILTER_PROFILE_CONTENT_LANG?.toLowerCase() ?? 'original';
  const languages = {content: user.token ? language : getCurrentLang(), own: getCurrentLang()};
  const hasFilters = {
    shows: areFiltersOn(filters.search, 'SHOWS'),
    movies: areFiltersOn(filters.search, 'MOVIES'),
  };

  const answers = await askEngine([
    ...(hasFilters.shows ? [] : [queries.shows(text, languages)]),
    ...(hasFilters.movies ? [] : [queries.movies(text, languages)]),
    queries.articles(text),
    queries.persons(text),
  ]);
  const params = {text: text || undefined, limit: 50, offset: 0};
  const [filteredShows, filteredMovies] = await Promise.all([
    hasFilters.shows && handle('searchs').doSearchShows({...params, ...paramsOf.SHOWS(filters.search)}),
    hasFilters.movies && handle('searchs').doSearchMovies({...params, ...paramsOf.MOVIES(filters.search)}),
  ]);

  const next = () => answers.shift() ?? [];
  const shows = hasFilters.shows ? filteredShows && (filteredShows.payload.shows ?? []) : next();
  const movies = hasFilters.movies ? filteredMovies && (filteredMovies.payload.movies ?? []) : next();
  const wishes = {
    language,
    country: filters.profile.FILTER_PROFILE_COUNTRY,
    platforms: hasFilters.shows ? filters.search.FILTER_SEARCH_SHOWS_PLATFORMS.map(({id}) => Number(id)) : [],
  };
  const titlesOf = (records: unknown) =>
    ((records || []) as Document[]).map(document => readTitle(document, wishes));
  const found = {
    shows: titlesOf(shows),
    movies: titlesOf(movies),
    // Without a name there is nothing to show.
    articles: next()
      .map(readArticle)
      .filter(({title}) => title),
    persons: next()
      .map(readPerson)
      .filter(({name}) => name),
  };
  // That nothing was found can be said only when everybody has answered.
  const isWhole = shows !== undefined && movies !== undefined;
  return isWhole || hasResults(found) ? found : undefined;
}

export const hasResults = (found: Found) => Object.values(found).some(list => list.length > 0);
