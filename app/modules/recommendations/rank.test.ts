import type {Show} from '#/sdk/shows/types';
import {rank} from './rank';

const show = (id: number, ...genres: string[]) =>
  ({id, genres: Object.fromEntries(genres.map(genre => [genre, genre]))}) as unknown as Show;
const wanted = show(1, 'crime', 'drama');

test.each([
  [
    'shared genres come first, equals as the service has them',
    wanted,
    ['crime', 'crime drama', 'drama crime', 'comedy'],
    [1, 2, 0, 3],
  ],
  ['three stay in order', wanted, ['comedy', 'crime', 'crime drama'], [0, 1, 2]],
  [
    'without genres all stay in order',
    {id: 1, title: ''},
    ['comedy', 'crime', 'drama', 'crime'],
    [0, 1, 2, 3],
  ],
])('%s', (_, seed, found, order) => {
  const shows = found.map((genres, index) => show(index, ...genres.split(' ')));
  expect(rank(seed, shows).map(({id}) => id)).toEqual(order);
});
