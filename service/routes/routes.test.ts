import type {Member} from '#/sdk/members/types';
import type {Episode, Season, Show, ShowToWatch} from '#/sdk/shows/types';
import type {TimelineEvent} from '#/sdk/timelines/types';
import {ask, openService} from '../testing';

type ToWatch = {total: number; shows: ShowToWatch[]};
const LIST = 'episodes/list?showsLimit=100&specials=true&limit=season';

test('the token decides whose data it is, whatever the request says about somebody else', async () => {
  const service = openService();
  const [ada, nora] = [ask('ada', service), ask('nora', service)];
  const {member} = await nora<{member: Member}>('GET', 'members/infos?summary=true&memberId=101');
  expect(member).toMatchObject({login: 'nora', stats: {shows: 0, episodes_to_watch: 0}});

  await nora('POST', 'shows/show?id=6');
  const lists = await Promise.all([nora<ToWatch>('GET', LIST), ada<ToWatch>('GET', LIST)]);
  expect(lists.map(({total}) => total)).toEqual([1, expect.any(Number)]);
  expect(lists[1].total).toBeGreaterThan(10);
});

test('marking an episode changes every answer that depends on it', async () => {
  const ada = ask('ada');
  const read = async () => {
    const {show} = await ada<{show: Show}>('GET', 'shows/display?id=1');
    const {member} = await ada<{member: Member}>('GET', 'members/infos?summary=true');
    const {shows} = await ada<ToWatch>('GET', LIST);
    const {episodes} = await ada<{episodes: Episode[]}>('GET', 'shows/episodes?id=1&season=2');
    return {
      next: show.user?.next?.code,
      remaining: show.user?.remaining,
      toWatch: member.stats?.episodes_to_watch,
      listed: shows.find(({id}) => id === 1)?.unseen.map(({code}) => code),
      seen: episodes.filter(({user}) => user?.seen).map(({code}) => code),
      unrated: (await ada<{total: number}>('GET', 'episodes/unrated?date=all')).total,
    };
  };
  const before = await read();
  expect(before).toMatchObject({next: 'S02E05', listed: ['S02E05', 'S02E06', 'S02E07'], remaining: 3});

  const {shows} = await ada<ToWatch>('GET', LIST);
  const sixth = shows.find(({id}) => id === 1)?.unseen[1]?.id;
  await ada('POST', `episodes/watched?id=${sixth}&bulk=true&note=4`);
  expect(await read()).toEqual({
    next: 'S02E07',
    remaining: 1,
    toWatch: (before.toWatch ?? 0) - 2,
    listed: ['S02E07'],
    seen: [...before.seen, 'S02E05', 'S02E06'],
    unrated: before.unrated + 1, // the sixth has its stars
  });

  await ada('DELETE', `episodes/watched?id=${sixth}`);
  expect(await read()).toMatchObject({next: 'S02E06', remaining: 2, toWatch: (before.toWatch ?? 0) - 1});
});

test('a season without episodes left is an event, until a mark is removed', async () => {
  const ada = ask('ada');
  const read = async () => {
    const {seasons} = await ada<{seasons: Season[]}>('GET', 'shows/seasons?id=1');
    const {events} = await ada<{events: TimelineEvent[]}>('GET', 'timeline/feed');
    return [seasons.find(({number}) => number === 2)?.seen, events[0]?.type === 'season_watched'];
  };
  expect(await read()).toEqual([false, false]);
  await ada('POST', 'seasons/watched?id=1&season=2');
  expect(await read()).toEqual([true, true]);
  await ada('DELETE', 'seasons/watched?id=1&season=2');
  expect(await read()).toEqual([false, false]);
});

test.each([
  ['a hidden season', 'POST', 'seasons/hide?id=1&season=2'],
  ['an archived show', 'POST', 'shows/archive?id=1'],
  ['a show that was left', 'DELETE', 'shows/show?id=1'],
])('%s is not offered any more', async (_, method, path) => {
  const ada = ask('ada');
  await ada(method, path);
  const {shows} = await ada<ToWatch>('GET', LIST);
  expect(shows.map(({id}) => id)).not.toContain(1);
});

test('the pages of the list to watch neither repeat nor skip a show', async () => {
  const ada = ask('ada');
  const page = async (number: number) =>
    (await ada<ToWatch>('GET', `episodes/list?page=${number}&showsLimit=6&order=alpha`)).shows;
  const {total} = await ada<ToWatch>('GET', 'episodes/list');
  const pages = await Promise.all([1, 2, 3, 4, 5].map(page));
  const titles = pages.flat().map(({title}) => title);
  expect(new Set(titles).size).toBe(total);
  expect(titles).toEqual([...titles].sort((one, other) => one.localeCompare(other)));
  expect(pages.at(-1)).toEqual([]);
});

test.each<[string, (show: ShowToWatch) => number]>([
  ['remaining', show => show.user?.remaining ?? 0],
  ['progress', show => show.user?.status ?? 0],
  ['date', show => Date.parse(show.unseen[0]?.date ?? '')],
])('the order %s goes from the least to the most, and with a "-" the other way', async (order, rank) => {
  const ada = ask('ada');
  const ranks = async (name: string) => (await ada<ToWatch>('GET', `${LIST}&order=${name}`)).shows.map(rank);
  const ascending = await ranks(order);
  expect(ascending).toEqual([...ascending].sort((one, other) => one - other));
  expect(await ranks(`-${order}`)).toEqual(ascending.toReversed());
});
