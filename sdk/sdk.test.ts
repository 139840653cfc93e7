import {getAction, getReducers, getSelector} from '.';
import type {Comment} from './comments/types';
import {openSdk} from './testing';
import type {TimelineEvent} from './timelines/types';

test('resources are reached by name, and unknown names say so', () => {
  expect(Object.keys(getReducers())).toHaveLength(63);
  expect(() => getAction('badge' as 'badges', 'doFetchBadge')).toThrow('Module badge does not exist.');
  expect(() => getSelector('reports' as 'polls', 'getPoll')).toThrow('Module reports has no selector.');
  expect(() => getAction('polls', 'toString' as 'doFetchPoll')).toThrow('Action toString does not exist.');
});

const event = (id: number, comments: Comment[] = []) =>
  ({id, comments: 2, first_comments: comments}) as TimelineEvent;

test.each([
  ['the first page goes before what is held', 1, [3, 2, 1], [3, 2, 1, 5, 4]],
  ['later pages go after it', 2, [2, 1, 0], [5, 4, 3, 2, 1, 0]],
  ['an empty page changes nothing', 3, [], [5, 4, 3]],
])('in the feed, %s', async (_, page, ids, expected) => {
  const sdk = await openSdk({path: 'timeline/feed', body: {events: ids.map(id => event(id))}});
  await sdk.dispatch({type: 'FETCH_FEED_TIMELINE', payload: {events: [5, 4, 3].map(id => event(id))}});
  await sdk.run(getAction('timelines', 'doFetchFeedTimeline')({page}));
  const feed = getSelector('timelines', 'getFeedTimeline')(sdk.getState());
  expect(feed?.map(({id}) => id)).toEqual(expected);
});

test("a thread's pages gather, take in what is written, and start over when cleared", async () => {
  const comment = (id: number) => ({id, inner_id: id, ref_id: 8, type: 'event', text: ''}) as Comment;
  const sdk = await openSdk(
    {path: 'comments/comments', body: {comments: [comment(2), comment(1)]}, times: 1},
    {path: 'comments/comments', body: {comments: [comment(3)], is_subscribed: true}},
    {path: 'comments/comment', body: {comment: comment(4)}},
  );
  await sdk.dispatch({type: 'FETCH_TIMELINE_EVENT', payload: {eventId: 8, event: event(8)}});
  const thread = (order?: 'asc' | 'desc') =>
    getSelector('comments', 'getEventComments')(sdk.getState(), {eventId: '8', order})?.map(({id}) => id);

  const fetchPage = getAction('comments', 'doFetchEventComments');
  await sdk.run(fetchPage({eventId: 8, nbpp: 2}));
  await sdk.run(fetchPage({eventId: 8, nbpp: 2, since_id: 2}));
  await sdk.run(getAction('comments', 'doCommentEvent')({eventId: 8, text: 'Hello', in_reply_to: 1}));
  expect([thread(), thread('desc')]).toEqual([
    [1, 2, 3, 4],
    [4, 3, 2, 1],
  ]);
  expect(getSelector('timelines', 'getEvent')(sdk.getState(), {eventId: 8})?.comments).toBe(3);
  expect((await sdk.asked()).map(({query}) => query)).toEqual([
    {id: '8', order: 'asc', replies: '1', nbpp: '2', type: 'event'},
    {id: '8', order: 'asc', replies: '1', nbpp: '2', since_id: '2', type: 'event'},
    {in_reply_to: '1', id: '8', type: 'event', text: 'Hello'},
  ]);

  await sdk.run(getAction('comments', 'doRemoveComment')({commentId: 4}));
  expect(thread()).toEqual([1, 2, 3]);
});

test('an answer that comes after its list has started over is not kept', async () => {
  const sdk = await openSdk(
    {path: 'shows/search', body: {shows: [{id: 1}]}, times: 1},
    {path: 'shows/search', body: {shows: [{id: 2}]}},
  );
  const search = (title: string) => sdk.run(getAction('searchs', 'doShowsSearch')({title}));
  const found = () => getSelector('searchs', 'getSearchShows')(sdk.getState()).map(({id}) => id);

  const runs = [search('B'), search(' Br ')];
  await runs[0];
  expect(found()).not.toContain(1);
  await runs[1];
  expect(found()).toEqual([2]);

  const late = search('Bro');
  await sdk.run(getAction('searchs', 'doClearSearchShows')());
  await late;
  expect(found()).toEqual([]);
  expect((await sdk.asked()).map(({query}) => query.title)).toEqual(['%b%', '%br%', '%bro%']);
});

test('the latest poll stays the latest when it is answered', async () => {
  const sdk = await openSdk(
    {path: 'polls/last', body: {poll: {id: 9, user_answer: null}}},
    {path: 'polls/answer', body: {poll: {id: 9, user_answer: 1}}},
    {path: 'polls/list', body: {polls: [{id: 3}, {id: 9, user_answer: 1}]}},
  );
  await sdk.run(getAction('polls', 'doFetchLastPoll')());
  await sdk.run(getAction('polls', 'doAnswerPoll')({pollId: 9, answer: 1}));
  await sdk.run(getAction('polls', 'doFetchPolls')());
  expect(getSelector('polls', 'getLastPoll')(sdk.getState())).toMatchObject({id: 9, user_answer: 1});
});

test('statistics belong to the member they were asked for', async () => {
  const sdk = await openSdk({path: 'members/year', body: {stats: {xp: 40}}});
  for (const memberId of [1, 2]) {
    await sdk.dispatch({type: 'FETCH_MEMBER', payload: {memberId, member: {id: memberId, login: 'Ada'}}});
  }
  await sdk.run(getAction('members', 'doFetchMemberYearStats')({memberId: 2, year: 2026}));
  const stats = (memberId: number) =>
    getSelector('members', 'getMemberYearStats')(sdk.getState(), {memberId});
  expect([stats(1), stats(2)]).toEqual([undefined, {2026: {xp: 40}}]);
});

test('the blog is read from the web site, and only articles are taken for articles', async () => {
  const posts = 'article/wp-json/wp/v2/posts';
  const sdk = await openSdk(
    {path: `${posts}/5`, body: {code: 'rest_post_invalid_id', message: 'Gone'}},
    {path: posts, body: [{id: 7}]},
    {path: 'article/view', body: 'ok'},
  );
  await sdk.run(
    getAction('blog', 'doFetchBlogTagPosts')({page: 1, lang: 'fr', tagSlug: 'a&page=9', excludedIds: [1, 2]}),
  );
  await expect(sdk.run(getAction('blog', 'doFetchBlogPost')({postId: 5}))).rejects.toThrow('No article 5');
  await sdk.run(getAction('blog', 'doSendBlogAnalytics')({timestamp: 60, page_uri: '/a&b=100%+'}));

  const [tag, , view] = await sdk.asked();
  expect(tag?.query).toEqual({page: '1', lang: 'fr', 'filter[tag]': 'a&page=9', exclude: '1,2'});
  expect(tag?.headers).not.toHaveProperty('x-tellvantis-token');
  const hit = new URLSearchParams(String(view?.body)).get('wp_statistics_hit');
  expect(JSON.parse(hit ?? '')).toMatchObject({
    page_uri: '/a&b=100%+',
    current_page_id: null,
    track_all: '1',
  });
  expect(getSelector('blog', 'getBlogPosts')(sdk.getState())).toEqual([]);
});

test('reading a notification leaves the others as they are, and the moment they were read', async () => {
  const list = [{id: 1, seen: '2026-01-01 08:00:00'}, {id: 2}, {id: 3, seen: ''}, {id: 4}];
  const sdk = await openSdk(
    {path: 'members/notifications', body: {notifications: list}},
    {path: 'members/notification', body: {}},
  );
  const held = () => getSelector('members', 'getNotifications')(sdk.getState());
  const unread = () => held()?.flatMap(({id, seen}) => (seen ? [] : id));
  await sdk.run(getAction('members', 'doFetchMemberNotifications')());
  await sdk.run(getAction('members', 'doMarkNotificationAsRead')({notificationId: 2}));
  await sdk.run(getAction('members', 'doDeleteNotification')({notificationId: 4}));
  expect(unread()).toEqual([3]);
  await sdk.run(getAction('members', 'doMarkAllNotificationsAsRead')());
  expect([unread(), held()?.[0]?.seen]).toEqual([[], '2026-01-01 08:00:00']);
});

test('what is held stays in front among articles, and behind the latest on the home page', async () => {
  const sdk = await openSdk();
  for (const title of ['old', 'new']) {
    const list = [
      {id: title === 'old' ? 1 : 2, title},
      {id: 3, title},
    ] as never[];
    await sdk.dispatch({type: 'FETCH_WP_AUTHORS', payload: {authors: list}});
    await sdk.dispatch({type: 'FETCH_HOME_POPULAR', payload: {shows: list}});
  }
  const titles = (records: readonly object[]) =>
    (records as {id: number; title: string}[]).map(({id, title}) => `${id} ${title}`);
  expect(titles(getSelector('blog', 'getBlogAuthors')(sdk.getState()))).toEqual(['1 old', '3 old', '2 new']);
  expect(titles(getSelector('home', 'getHomePopular')(sdk.getState()))).toEqual(['2 new', '3 new', '1 old']);
});
