import {act, renderHook} from '@testing-library/react-native';
import type {Season, ShowUser} from '#/sdk/shows/types';
import {useCurrentSeason} from './useCurrentSeason';

/** Seasons may be numbered by years. */
const seasons = (...seen: boolean[]): Season[] =>
  seen.map((isSeen, index) => ({number: 2019 + index, episodes: 8, seen: isSeen, hidden: false}));
const special: Season = {number: 0, episodes: 2, seen: false, hidden: false};
const at = (id: number) => ({next: {id, title: '', code: '', date: ''}}) as ShowUser;

const open = (list: Season[], user: ShowUser | null) =>
  renderHook(([list, user]: [Season[], ShowUser | null]) => useCurrentSeason(list, user), {
    initialProps: [list, user],
  });

test.each<[string, Season[], ShowUser | null, number | undefined]>([
  ['the first that is not watched whole', seasons(true, false, true, false), at(1), 2020],
  ['the last, when all are watched', seasons(true, true), at(1), 2020],
  ['the first of a show that the member does not follow', seasons(true, false), null, 2019],
  ['none before the seasons have come', [], at(1), undefined],
  ['the story, before any specials', [special, ...seasons(false)], at(1), 2019],
  ['the specials, if there is nothing else', [special], null, 0],
])('a page opens at %s', (_, list, user, season) => {
  expect(open(list, user).result.current[0]).toBe(season);
});

test('the page goes on with the member, but not from a season that they have chosen meanwhile', () => {
  const {result, rerender} = open([], at(1));
  const select = (...choice: [number, number?]) => act(() => result.current[1](...choice));
  rerender([seasons(false, false, false), at(1)]);
  // Marked as watched. What comes next is known later.
  rerender([seasons(true, false, false), at(1)]);
  expect(result.current[0]).toBe(2019);
  rerender([seasons(true, false, false), at(2)]);
  expect(result.current[0]).toBe(2020);

  select(2019);
  rerender([seasons(true, true, false), at(2)]);
  rerender([seasons(true, true, false), at(3)]);
  select(2021, 2020);
  expect(result.current[0]).toBe(2019);
});
