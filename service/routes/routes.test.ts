/*
 * Drives the service through its routes as named members and checks that the answers agree with
 * each other after a change. `ask` returns a function bound to one member, which sends a method
 * and a path and resolves to the answer. Where two members have to see each other's effects, both
 * are bound to one opened service. Several tests share a pattern: a local reader gathers values
 * from different routes, something is changed, and a second reading is compared with the first.
 */
import type {Comment, Thread} from '#/sdk/comments/types';
import type {Member, Notification} from '#/sdk/members/types';
import type {TimelineDay} from '#/sdk/planning/types';
import type {Poll} from '#/sdk/polls/types';
import type {Episode, Season, Show, ShowToWatch} from '#/sdk/shows/types';
import type {TimelineEvent} from '#/sdk/timelines/types';
import {ask, openService} from '../testing';

type ToWatch = {total: number; shows: ShowToWatch[]};
const LIST = 'episodes/list?showsLimit=100&specials=true&limit=season';

test('the token decides whose data it is, whatever the request says about somebody else', async () => {
  const service = openService();
  const [ada, nora] = [ask('ada', service), ask('nora', service)];
  // Nora asks with the id of somebody else, and still has to get her own record.
  const {member} = await nora<{member: Member}>('GET', 'members/infos?summary=true&memberId=101');
  expect(member).toMatchObject({login: 'nora', stats: {shows: 0, episodes_to_watch: 0}});

  await nora('POST', 'shows/show?id=6');
  const lists = await Promise.all([nora<ToWatch>('GET', LIST), ada<ToWatch>('GET', LIST)]);
  // Nora has added one show, so her total is exactly 1. Ada's is only checked for its size on the
  // next line, which shows that the two lists in one service stay apart.
  expect(lists.map(({total}) => total)).toEqual([1, expect.any(Number)]);
  expect(lists[1].total).toBeGreaterThan(10);
});

test('marking an episode changes every answer that depends on it', async () => {
  const ada = ask('ada');
  // Reads the same progress through five routes, so that a route which misses a mark shows up as a
  // difference.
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
  // The second unseen episode is S02E06; its id is looked up because the path takes a number, not
  // a code.
  const sixth = shows.find(({id}) => id === 1)?.unseen[1]?.id;
  // With `bulk=true` the unseen episode before it is marked too: S02E05 and S02E06 go together,
  // and 3 remaining become 1.
  await ada('POST', `episodes/watched?id=${sixth}&bulk=true&note=4`);
  expect(await read()).toEqual({
    next: 'S02E07',
    remaining: 1,
    toWatch: (before.toWatch ?? 0) - 2,
    listed: ['S02E07'],
    seen: [...before.seen, 'S02E05', 'S02E06'],
    unrated: before.unrated + 1, // the sixth has its stars
  });

  // Only S02E06 loses its mark. S02E05 keeps its own, so 2 remain and the total is 1 below the
  // first reading instead of 2.
  await ada('DELETE', `episodes/watched?id=${sixth}`);
  expect(await read()).toMatchObject({next: 'S02E06', remaining: 2, toWatch: (before.toWatch ?? 0) - 1});
});

test('a season without episodes left is an event, until a mark is removed', async () => {
  const ada = ask('ada');
  const read = async () => {
    const {seasons} = await ada<{seasons: Season[]}>('GET', 'shows/seasons?id=1');
    const {events} = await ada<{events: TimelineEvent[]}>('GET', 'timeline/feed');
    // The feed is judged by its first entry only, so the event has to be at the top, not just
    // somewhere in the list.
    return [seasons.find(({number}) => number === 2)?.seen, events[0]?.type === 'season_watched'];
  };
  expect(await read()).toEqual([false, false]);
  await ada('POST', 'seasons/watched?id=1&season=2');
  expect(await read()).toEqual([true, true]);
  // Removing the marks must also take the event away from the top of the feed.
  await ada('DELETE', 'seasons/watched?id=1&season=2');
  expect(await read()).toEqual([false, false]);
});

// Each row removes show 1 from the list in its own way. Hiding season 2 is enough, because the
// three episodes Ada has left of this show are all in that season.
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
  // Five pages of six are asked for at once, so no page may depend on another having been read
  // before.
  const pages = await Promise.all([1, 2, 3, 4, 5].map(page));
  const titles = pages.flat().map(({title}) => title);
  // A skipped show would leave fewer different titles than the total, which comes from a request
  // without paging.
  expect(new Set(titles).size).toBe(total);
  expect(titles).toEqual([...titles].sort((one, other) => one.localeCompare(other)));
  // An empty fifth page means that the first four, at most 24 shows, held everything.
  expect(pages.at(-1)).toEqual([]);
});

// Each row pairs the name of an order with a way to read the value it sorts by, taken from the
// first unseen episode of a listed show.
test.each<[string, (show: ShowToWatch) => number]>([
  ['remaining', ({unseen}) => Number(unseen[0]?.show.remaining)],
  ['progress', ({unseen}) => Number(unseen[0]?.show.progress)],
  ['date', ({unseen}) => Date.parse(unseen[0]?.date ?? '')],
])('the order %s goes from the least to the most, and with a "-" the other way', async (order, rank) => {
  const ada = ask('ada');
  const ranks = async (name: string) => (await ada<ToWatch>('GET', `${LIST}&order=${name}`)).shows.map(rank);
  const ascending = await ranks(order);
  expect(ascending).toEqual([...ascending].sort((one, other) => one - other));
  // Only the numbers are compared, so shows with equal values may come in either order.
  expect(await ranks(`-${order}`)).toEqual(ascending.toReversed());
});

test('a comment is counted with its show, notifies members, and can be deleted', async () => {
  const service = openService();
  const [ada, ben] = [ask('ada', service), ask('ben', service)];
  const read = async () => ({
    counted: (await ada<{show: Show}>('GET', 'shows/display?id=3')).show.comments,
    total: (await ada<Thread>('GET', 'comments/comments?id=3&type=show&nbpp=1')).total,
    latest: (await ada<{events: TimelineEvent[]}>('GET', 'timeline/feed')).events[0]?.data,
    unread: (await ada<{notifications: Notification[]}>('GET', 'members/notifications?all=false'))
      .notifications.length,
  });
  const before = await read();
  const {comment} = await ben<{comment: Comment}>(
    'POST',
    'comments/comment?id=3&type=show&text=Hello%20%40ada',
  );
  expect(await read()).toEqual({
    counted: Number(before.counted) + 1,
    total: Number(before.total) + 1,
    latest: {type: 'show', id: 3},
    unread: before.unread + 1,
  });

  await ben('DELETE', `comments/comment?id=${comment.id}`);
  // Only the two counts are checked here; the test leaves open what deletion does to the feed and
  // to the notification.
  expect(await read()).toMatchObject({counted: before.counted, total: before.total});
});

test.each(['asc', 'desc'])(
  'a thread is read page by page, %s, without a gap or a repetition',
  async order => {
    const ada = ask('ada');
    // `since` is the last id already read, or empty for the beginning of the thread.
    const page = (since: number | '', size: number) =>
      ada<Thread>(
        'GET',
        `comments/comments?id=1&type=show&order=${order}&replies=0&nbpp=${size}&since_id=${since}`,
      );
    const {comments: all} = await page('', 1000);
    const ids = all.map(({id}) => id);
    // More than 20 comments guarantee at least three pages of seven, so the loop below really
    // crosses page borders.
    expect(ids.length).toBeGreaterThan(20);
    expect(ids).toEqual([...ids].sort((one, other) => (order === 'asc' ? one - other : other - one)));

    const read: number[] = [];
    // Stops at the first empty page. If the service ignored `since_id`, this would never end, so a
    // hanging test points there.
    for (;;) {
      const {comments} = await page(read.at(-1) ?? '', 7);
      if (comments.length === 0) break;
      read.push(...comments.map(({id}) => id));
    }
    expect(read).toEqual(ids);
  },
);

test('a vote counts once, and then another poll is the latest', async () => {
  const ben = ask('ben');
  const latest = async () => (await ben<{poll: Poll}>('GET', 'polls/last?locale=fr')).poll;
  const before = await latest();
  const {poll} = await ben<{poll: Poll}>('POST', `polls/answer?id=${before.id}&answer=2`);
  expect(poll).toMatchObject({user_answer: 2, total_answers: before.total_answers + 1});
  // Answers are numbered from one, so answer 2 is at index 1.
  expect(poll.answers[1]?.percentage).toBeGreaterThan(before.answers[1]?.percentage ?? 0);

  // A refused vote does not reject the promise: it resolves to a body with `errors`.
  expect(await ben('POST', `polls/answer?id=${before.id}&answer=1`)).toHaveProperty('errors');
  expect((await latest()).id).not.toBe(before.id);
});

test('the agenda has the watched episodes, and its pages have no gap', async () => {
  const ada = ask('ada');
  const days = async (query: string) =>
    (await ada<{days: TimelineDay[]}>('GET', `planning/timeline?type=show&${query}`)).days;
  // Gives undefined when the episode is missing from the agenda, which fails the check for false,
  // so an absent episode cannot pass as an unseen one.
  const fifth = async () =>
    (await days('date=2026-02-20'))
      .flatMap(({events}) => events)
      .find(({type, payload}) => type === 'episode_release' && payload.id === 10_011)?.payload.seen;
  expect(await fifth()).toBe(false);
  await ada('POST', 'episodes/watched?id=10011');
  expect(await fifth()).toBe(true);

  // A page starts with the date itself, while `selection=after` starts with the following day of
  // the agenda. That one must equal the second day of the first page, or days would be lost
  // between pages.
  const [today, next] = await days('date=2026-03-09');
  expect([today?.date, (await days('date=2026-03-09&selection=after'))[0]]).toEqual(['2026-03-09', next]);
});

test.each([
  ['the first letters', 'tidew'],
  ['a typing error', 'tidewatre ledger'],
  ['a missing accent', 'marees'],
])('a search finds a show by %s', async (_, text) => {
  const {shows} = await ask('ada')<{shows: Show[]}>('GET', `search/shows?text=${encodeURIComponent(text)}`);
  // The whole list is compared, so a second, looser match would fail the test as well.
  expect(shows.map(({id}) => id)).toEqual([text === 'marees' ? 5 : 1]);
});
