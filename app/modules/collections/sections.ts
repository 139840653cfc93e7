/*
 * Defines the sections of show and movie lists, each with a title and the two settings that switch
 * it. The lists use these objects to choose and title their sections, and the filter page for
 * shows builds its switches from them, so both sides agree on the names. The exact literals are
 * kept while their shape is checked, which lets other code type its section names by these keys.
 */
import {getString, type TranslationKey} from '#/app/i18n';
import type {MovieSwitch, ShowSwitch} from '#/app/store/slices/filters';

/** A part of a list, which can be switched off: in the member's own list, and in those of all others. */
export interface Section<Switch> {
  title: TranslationKey;
  /**
   * The name of a setting, not its value. The section is shown while that setting is true in the
   * filters.
   */
  own: Switch;
  others: Switch;
}

/** The sections of shows, by the service's names, in the order in which they are shown. */
export const showSections = {
  current: {
    title: 'Profile.shows.current',
    own: 'FILTER_SHOW_CURRENT',
    others: 'FILTER_USER_SHOW_CURRENT',
  },
  not_started: {
    title: 'Profile.shows.notStarted',
    own: 'FILTER_SHOW_NOTSTARTED',
    others: 'FILTER_USER_SHOW_NOTSTARTED',
  },
  active: {
    title: 'Profile.shows.active',
    own: 'FILTER_SHOW_ACTIVE',
    others: 'FILTER_USER_SHOW_ACTIVE',
  },
  completed: {
    title: 'Profile.shows.completed',
    own: 'FILTER_SHOW_COMPLETE',
    others: 'FILTER_USER_SHOW_COMPLETE',
  },
  stopped: {
    title: 'Profile.shows.stopped',
    own: 'FILTER_SHOW_STOPPED',
    others: 'FILTER_USER_SHOW_STOPPED',
  },
  archived: {
    title: 'Profile.section.archived',
    own: 'FILTER_SHOW_ARCHIVE',
    others: 'FILTER_USER_SHOW_ARCHIVE',
  },
  archived_and_not_started: {
    title: 'Profile.section.archived.notStarted',
    own: 'FILTER_SHOW_ARCHIVE_NOT_STARTED',
    others: 'FILTER_USER_SHOW_ARCHIVE_NOT_STARTED',
  },
  archived_and_completed: {
    title: 'Profile.section.archived.finished',
    own: 'FILTER_SHOW_ARCHIVE_FINISHED',
    others: 'FILTER_USER_SHOW_ARCHIVE_FINISHED',
  },
} as const satisfies Record<string, Section<ShowSwitch>>;

/**
 * These keys are the app's own names. MovieList turns each into a state and released for the
 * request, so a new section needs an entry there too.
 */
export const movieSections = {
  comingSoon: {
    title: 'Profile.movies.comingSoon',
    own: 'FILTER_MOVIE_COMING_SOON',
    others: 'FILTER_USER_MOVIE_COMING_SOON',
  },
  toWatch: {
    title: 'Profile.movies.toWatch',
    own: 'FILTER_MOVIE_NOT_SEEN',
    others: 'FILTER_USER_MOVIE_NOT_SEEN',
  },
  watched: {
    title: 'Profile.movies.watched',
    own: 'FILTER_MOVIE_SEEN',
    others: 'FILTER_USER_MOVIE_SEEN',
  },
} as const satisfies Record<string, Section<MovieSwitch>>;

/**
 * Translates when called, not when the module loads. The result maps each name to its text, so
 * current gets the translation of 'Profile.shows.current'.
 */
export const titlesOf = (sections: Record<string, Section<unknown>>) =>
  Object.fromEntries(Object.entries(sections).map(([name, {title}]) => [name, getString(title)]));
