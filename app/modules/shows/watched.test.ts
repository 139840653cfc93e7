import type {PickedShow} from '#/app/store/slices/welcome';
import {endOf, episodesOf, lastWatched} from './watched';

/** Two specials, and three seasons of ten episodes, of which the last is under way. */
const show = {
  episodes: '25',
  seasons_details: [0, 1, 2, 3].map(number => ({number, episodes: number ? '10' : '2'})),
} as unknown as PickedShow;

test.each([
  ['an episode', 3, 7, 'S03E07'],
  ['a season not begun', 3, 0, 'S02E10'],
  ['the first season not begun', 1, 0, undefined],
  ['no season', 0, 0, undefined],
])('watched up to %s', (_, season, episode, code) => {
  expect(lastWatched({...show, season, episode})).toBe(code);
});

test('a season keeps the number that its show gives it', () => {
  const seasons_details = [{number: 2026, episodes: 10}] as PickedShow['seasons_details'];
  expect(lastWatched({...show, seasons_details, season: 1, episode: 3})).toBe('S2026E03');
  expect(endOf({...show, seasons_details})).toEqual({season: 1, episode: 10});
});

test('nobody has watched more of a season than there is', () => {
  expect([1, 3, 4].map(season => episodesOf(show, season))).toEqual([10, 5, 0]);
  expect(endOf(show)).toEqual({season: 3, episode: 5});
  expect(episodesOf({...show, episodes: 12}, 3)).toBe(0);
});
