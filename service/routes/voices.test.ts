/*
 * Follows comments, polls, the agenda and the search through requests, as a client would see them.
 * A test that needs two members gives both the same service, while `ask` without one opens a new
 * service, so tests do not see each other's changes. Most expectations compare with a reading
 * taken earlier.
 */
import type {Comment, Thread} from '#/sdk/comments/types';
import type {Notification} from '#/sdk/members/types';
import type {TimelineDay} from '#/sdk/planning/types';
import type {Poll} from '#/sdk/polls/types';
import type {Show} from '#/sdk/shows/types';
import type {TimelineEvent} from '#/sdk/timelines/types';
import {ask, openService} from '../testing';

test('a comment is counted with its show, notifies members, and can be deleted', async () => {
  const service = openService();
  const [ada, ben] = [ask('ada', service), ask('ben', service)];
  // Reads every place where a comment leaves a trace. One comment per page is enough, since only
  // the total of the thread is used.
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
  // `Number` keeps the sum arithmetic even if a count arrives as text, where "4" + 1 would be
  // "41".
  expect(await read()).toEqual({
    counted: Number(before.counted) + 1,
    total: Number(before.total) + 1,
    latest: {type: 'show', id: 3},
    unread: before.unread + 1,
  });

  await ben('DELETE', `comments/comment?id=${comment.id}`);
  // Only the two counts are compared after the deletion. The feed and the notifications are left
  // open.
  expect(await read()).toMatchObject({counted: before.counted, total: before.total});
});

test.each(['asc', 'desc'])(
  'a thread is read page by page, %s, without a gap or a repetition',
  async order => {
    const ada = ask('ada');
    const page = (since: number | '', size: number) =>
      ada<Thread>(
        'GET',
        `comments/comments?id=1&type=show&order=${order}&replies=0&nbpp=${size}&since_id=${since}`,
      );
    // One large page serves as the reference for the small ones.
    const {comments: all} = await page('', 1000);
    const ids = all.map(({id}) => id);
    expect(ids.length).toBeGreaterThan(20);
    expect(ids).toEqual(ids.toSorted((one, other) => (order === 'asc' ? one - other : other - one)));

    const read: number[] = [];
    for (;;) {
      // The last id read is the cursor in both orders, and an empty one asks for the first page.
      // With more than 20 comments and 7 to a page, at least three pages are joined.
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
  // Answers are numbered from 1 in the request, so answer 2 is at index 1.
  expect(poll.answers[1]?.percentage).toBeGreaterThan(before.answers[1]?.percentage ?? 0);

  // `ask` does not look at the status, so a refusal arrives as an ordinary body with `errors`.
  expect(await ben('POST', `polls/answer?id=${before.id}&answer=1`)).toHaveProperty('errors');
  expect((await latest()).id).not.toBe(before.id);
});

test('the agenda has the watched episodes, and its pages have no gap', async () => {
  const ada = ask('ada');
  const days = async (query: string) =>
    (await ada<{days: TimelineDay[]}>('GET', `planning/timeline?type=show&${query}`)).days;
  // Asks anew each time, to see the same release before and after it is watched.
  const fifth = async () =>
    (await days('date=2026-02-20'))
      .flatMap(({events}) => events)
      .find(({type, payload}) => type === 'episode_release' && payload.id === 10_011)?.payload.seen;
  expect(await fifth()).toBe(false);
  await ada('POST', 'episodes/watched?id=10011');
  expect(await fifth()).toBe(true);

  const [today, next] = await days('date=2026-03-09');
  // `selection=after` leaves out the given date, so its first day must be the second day of the
  // plain request.
  expect([today?.date, (await days('date=2026-03-09&selection=after'))[0]]).toEqual(['2026-03-09', next]);
});

test.each([
  ['the first letters', 'tidew'],
  ['a typing error', 'tidewatre ledger'],
  ['a missing accent', 'marees'],
])('a search finds a show by %s', async (_, text) => {
  const {shows} = await ask('ada')<{shows: Show[]}>('GET', `search/shows?text=${encodeURIComponent(text)}`);
  expect(shows.map(({id}) => id)).toEqual([text === 'marees' ? 5 : 1]);
});
