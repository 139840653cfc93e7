import type {MemberStats} from './members/types';
import type {Movie} from './movies/types';
import {parseAnswer} from './records';
import type {Show} from './shows/types';

const episode = {id: 1, code: 'S01E01', season: 1, show: {id: 7, title: 'Low Orbit'}};

const odds = [null, undefined, '', 'text', 0, true, {}, []];

test.each(odds)('one odd record takes nothing down: %j', odd => {
  const spoilt = {
    ...episode,
    title: odd,
    platform_links: odd,
    subtitles: odd,
    watched_by: [{id: 3, login: odd}, odd],
  };
  const {episodes} = parseAnswer({episodes: [spoilt, odd, {...episode, show: odd}]}) as {episodes: never[]};
  expect(episodes).toHaveLength(1);
  const {title, platform_links, subtitles, watched_by} = episodes[0] as unknown as Record<string, unknown>;
  expect([typeof title, platform_links ?? [], subtitles ?? []]).toEqual(['string', [], []]);
  expect(watched_by).toMatchObject([{id: 3, login: expect.any(String)}]);
});

test.each(odds)('odd statistics leave lists to draw: %j', odd => {
  const months = [{month: '2026-03-01', watchedEps: odd}, {month: odd, watchedEps: 3}, odd];
  const answer = parseAnswer({months, ratings: odd, showsGenres: {Drama: 3, Crime: odd}}) as MemberStats;
  expect(answer.months).toEqual([{month: '2026-03-01', watchedEps: 0}]);
  expect(answer.ratings ?? []).toEqual([]);
  expect(answer.showsGenres?.Crime ?? 0).toBe(0);
});

test.each(odds)('odd days leave an agenda to draw: %j', odd => {
  const events = [
    {type: 'film_release', payload: {id: 8, title: 'Up'}},
    {type: 'film_release', payload: odd},
  ];
  const {days} = parseAnswer({
    days: [odd, {date: odd, events}, {date: '2026-03-12', events: odd}, {date: '2026-03-13', events}],
  }) as never;
  expect(days).toEqual([
    {date: '2026-03-12', events: []},
    {date: '2026-03-13', events: [events[0]]},
  ]);
});

test('what is well stays as it is', () => {
  const show = {
    id: 7,
    title: 'Low Orbit',
    user: null,
    followers: '1200',
    something: {new: 1},
  } as unknown as Show;
  const movie = {id: 8, title: 'Up', user: {in_account: true, status: 0, favorited: false}} as Movie;
  const answer = {shows: [show], movie, total: 1, answered: 'at noon'};
  expect(parseAnswer(answer)).toEqual(answer);
  expect(parseAnswer({episodes: [{id: 1, title: 'Marked'}]})).toEqual({episodes: [{id: 1, title: 'Marked'}]});
});
