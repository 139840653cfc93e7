/*
 * Opens the shared movie grid on the popular list.
 */
import {getString} from '#/app/i18n';
import {MoviesGrid} from './MoviesGrid';

export const MoviesPopularPage = () => (
  <MoviesGrid type="popular" title={getString('Movies.discover.popular')} />
);
