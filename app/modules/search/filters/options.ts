/*
 * Holds the fixed choices that the search filters offer. Two builders number their entries from 0
 * by position, while the countries carry their ids by hand. Where shows and movies have separate
 * lists, each starts again at 0, so an id means something only together with its list. Because ids
 * are stored, new entries belong at the end: inserting, removing or moving one changes what the
 * later ids stand for.
 */
import type {TranslationKey} from '#/app/i18n';
import type {SearchChoice} from '#/app/services/storage/filters';

/** Choices by the service's names for them. Their places are their ids, which are stored. */
const choices = (...pairs: [key: string, text: TranslationKey][]): SearchChoice[] =>
  pairs.map(([key, text], id) => ({id, key, text}));
/**
 * For names that are the same in every language: the text is shown as it is, and the key has
 * underscores for spaces. "ABC (US)", fourth among the networks, gets id 3 and the key "ABC_(US)".
 */
const names = (...texts: string[]): SearchChoice[] =>
  texts.map((text, id) => ({id, key: text.replaceAll(' ', '_'), text}));

/**
 * A year put in front would take id 0, and a stored 0 that meant 2021 would then mean the new one.
 */
export const years = names('2021', '2020', '2019', '2018');
export const networks = names('Netflix', 'The CW', 'AMC', 'ABC (US)', 'NBC', 'Showtime');
/** The countries to filter by. They are stored by their French names, and shown by those in the member's language. */
export const countries: SearchChoice[] = [
  {id: 0, key: 'us', text: 'États-Unis'},
  {id: 1, key: 'gb', text: 'Royaume-Uni'},
  {id: 2, key: 'jp', text: 'Japon'},
  {id: 3, key: 'kr', text: 'Corée du Sud'},
  {id: 4, key: 'fr', text: 'France'},
];
export const durations = choices(
  ['1-19', 'Search.filters.duration.1-19'],
  ['20-30', 'Search.filters.duration.20-30'],
  ['31-40', 'Search.filters.duration.31-40'],
  ['41-50', 'Search.filters.duration.41-50'],
  ['51-60', 'Search.filters.duration.51-60'],
  ['61', 'Search.filters.duration.61'],
);

/**
 * The same id differs by kind: 0 is "semaine" for shows and "none" for movies.
 */
export const diffusions = {
  SHOWS: choices(
    ['semaine', 'Search.filters.shows.diffusion.semaine'],
    ['encours', 'Search.filters.shows.diffusion.encours'],
    ['fini', 'Search.filters.shows.diffusion.fini'],
    ['annule', 'Show.status.canceled'],
    ['pilote', 'Show.status.pilot'],
    ['enproduction', 'Show.status.production'],
    ['planifie', 'Show.status.planned'],
  ),
  MOVIES: choices(
    ['none', 'Search.filters.movies.diffusion.none'],
    ['salles', 'Search.filters.movies.diffusion.salles'],
    ['vente', 'Search.filters.movies.diffusion.vente'],
  ),
};

/**
 * Only "new" has the same id, 0, in both lists; 1 is "mine" for shows but "unseen" for movies.
 */
export const others = {
  SHOWS: choices(['new', 'Search.filters.shows.options.new'], ['mine', 'Search.filters.shows.options.mine']),
  MOVIES: choices(
    ['new', 'Search.filters.movies.options.new'],
    ['unseen', 'Search.filters.movies.options.unseen'],
    ['wishlist', 'Search.filters.movies.options.wishlist'],
    ['seen', 'Search.filters.movies.options.seen'],
  ),
};

/**
 * The lists look alike but are not interchangeable. "nom" is 2 for shows and 1 for movies, and the
 * entry with the text for "ajout" has the key "id" for shows and "ajout" for movies.
 */
export const sorts = {
  SHOWS: choices(
    ['popularite', 'Search.filters.shows.sort.popularite'],
    ['suivis', 'Search.filters.shows.sort.suivis'],
    ['nom', 'Search.filters.shows.sort.nom'],
    ['note', 'Search.filters.shows.sort.note'],
    ['id', 'Search.filters.shows.sort.ajout'],
    ['release-asc', 'Search.filters.shows.sort.release-asc'],
    ['release-desc', 'Search.filters.shows.sort.release-desc'],
  ),
  MOVIES: choices(
    ['popularite', 'Search.filters.shows.sort.popularite'],
    ['nom', 'Search.filters.shows.sort.nom'],
    ['note', 'Search.filters.shows.sort.note'],
    ['ajout', 'Search.filters.shows.sort.ajout'],
    ['release-asc', 'Search.filters.movies.sort.release-asc'],
    ['release-desc', 'Search.filters.movies.sort.release-desc'],
  ),
};
