import {capitalize, readableDuration} from '#/app/services/format';
import type {Movie} from '#/sdk/movies/types';

/** A movie in short, without what isn't known: "2 h 05 min - Comedy, Drama". */
export function lengthAndGenres({length, genres = []}: Pick<Movie, 'length' | 'genres'>): string {
  const parts = [
    Number(length) > 0 && readableDuration(length, 'seconds', true),
    capitalize(genres.filter(Boolean).join(', ')),
  ];
  return parts.filter(Boolean).join('\u00a0-\u00a0');
}
