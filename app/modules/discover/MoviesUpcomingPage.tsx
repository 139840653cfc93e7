/*
 * Opens the shared movie grid on the upcoming list.
 */
import {getString} from '#/app/i18n';
import {MoviesGrid} from './MoviesGrid';

export const MoviesUpcomingPage = () => (
  <MoviesGrid type="upcoming" title={getString('Movies.discover.theater')} />
);
