import {ApiSdk} from '.';
import {doFetchBlogPost, doFetchBlogPosts, doFetchBlogTagPosts, doSendBlogAnalytics} from './blog/actions';
import {getBlogAuthors, getBlogPosts} from './blog/selectors';
import {doAddComment, doEditComment, doFetchComments, doRemoveComment} from './comments/actions';
import {getComment, getReplies} from './comments/selectors';
import {isRefusal} from './core/errors';
import {list} from './core/schema';
import {getHomePopular} from './home/selectors';
import {
  doDeleteNotification,
  doFetchMember,
  doFetchMemberNotifications,
  doFetchMemberYearStats,
  doFetchUser,
  doMarkAllNotificationsAsRead,
  doMarkNotificationAsRead,
} from './members/actions';
import {getMember, getMemberYearStats, getNotifications} from './members/selectors';
import {doAddPlatformsService, doFetchPlatformsServices} from './platforms/actions';
import {getPlatformsServices} from './platforms/selectors';
import {doAddReport} from './reports/actions';
import {doMarkEpisodeAsWatched} from './shows/marks';
import {ada, openSdk} from './testing';
import {doFetchFeedTimeline} from './timelines/actions';
import {event} from './timelines/schema';
import {getEvent, getFeedTimeline} from './timelines/selectors';

/** As the service says it by itself, in one page. */
const feedOf = async (nbpp: number) =>
  (await ApiSdk.api.get('timeline/feed', {nbpp}, {events: list(event())([])})).events.map(({id}) => id);

test('the feed keeps its order if events come between two pages, and its first page begins it anew', async () => {
  const sdk = await openSdk();
  const fetchPage = (page: number) => sdk.run(doFetchFeedTimeline({page, nbpp: 3}));
  const feed = () => getFeedTimeline(sdk.getState())?.map(({id}) => id);
  await fetchPage(1);
  await fetchPage(2);
  const before = await feedOf(6);
  expect(feed()).toEqual(before);

  await sdk.run(doMarkEpisodeAsWatched({episodeId: 10011}));
  await fetchPage(3); // begins with what the second page ended with
  const [marked, ...others] = await feedOf(9);
  expect(feed()).toEqual(others);

  await sdk.answer([{path: 'timeline/feed', delay: 50, times: 1}]);
  const late = fetchPage(3);
  await fetchPage(1);
  await late;
  expect(feed()).toEqual([marked, ...before.slice(0, 2)]);
});

test('a comment is counted by what it stands on, and an answer by what it answers, until they are removed', async () => {
  const sdk = await openSdk();
  await sdk.run(doFetchFeedTimeline());
  const [{id = 0, comments: before = 0} = {}] = getFeedTimeline(sdk.getState()) ?? [];
  const add = async (text: string, in_reply_to?: number) =>
    (await sdk.run(doAddComment({kind: 'event', id, text, in_reply_to}))).payload.comment;
  const {id: commentId, inner_id} = await add('Well!');
  const {id: answerId} = await add('Indeed.', inner_id);
  const counts = () => [
    getEvent(sdk.getState(), {eventId: id})?.comments,
    getComment(sdk.getState(), {commentId})?.replies,
    getReplies(sdk.getState(), {commentId})?.map(({text}) => text),
  ];
  expect(counts()).toEqual([before + 2, 1, ['Indeed.']]);
  await sdk.run(doRemoveComment({commentId: answerId}));
  expect(counts()).toEqual([before + 1, 0, undefined]);
});

test('a comment can be removed although it is gone, but not although it is somebody else’s', async () => {
  const sdk = await openSdk();
  const {comment} = (await sdk.run(doAddComment({kind: 'show', id: 1, text: 'In haste'}))).payload;
  const {comments} = (await sdk.run(doFetchComments({kind: 'show', id: 1}))).payload;
  const other = comments.find(({user_id}) => user_id !== ada.userId);
  const remove = (commentId = 0) => sdk.run(doRemoveComment({commentId}));
  await remove(comment.id);
  expect(await remove(comment.id)).toMatchObject({type: 'REMOVE_COMMENT'});
  await expect(remove(other?.id)).rejects.toMatchObject({errorCode: 4003});
});

test('a text that no address can hold arrives whole, also as a change of another or a report', async () => {
  const sdk = await openSdk();
  const texts = [`It began with the ferry. ${'And then? '.repeat(800)}What an end!`, 'é'.repeat(2000)];
  const [text = '', changed = ''] = texts;
  const {comment} = (await sdk.run(doAddComment({kind: 'show', id: 1, text}))).payload;
  const {payload} = await sdk.run(doEditComment({kind: 'show', commentId: comment.id, text: changed}));
  expect([comment.text, payload.comment.text]).toEqual(texts);
  const report = {type: 'film', source: 'app'} as const;
  await sdk.run(doAddReport({targetId: 1, reason: text, ...report}));
  const asked = (await sdk.asked()).map(({query, body}) => ({query, body}));
  expect(asked).toEqual([
    {query: {id: '1', type: 'show'}, body: {text}},
    {query: {edit_id: `${comment.id}`, type: 'show'}, body: {text: changed}},
    {query: {target_id: '1', ...report}, body: {reason: text}},
  ]);
});

test('statistics belong to the member they were asked for', async () => {
  const sdk = await openSdk();
  const ben = 102;
  await sdk.run(doFetchUser());
  await sdk.run(doFetchMember({memberId: ben}));
  await sdk.run(doFetchMemberYearStats({memberId: ben, year: 2025}));
  const stats = (memberId?: number) => getMemberYearStats(sdk.getState(), {memberId});
  expect([stats(), stats(ben)]).toEqual([undefined, {2025: expect.objectContaining({watchedEps: 17})}]);

  // They stay when the record is read again, but a picture that was deleted since doesn't.
  const [member, yearStats] = [{id: ben, login: 'ben'}, stats(ben)];
  await sdk.answer([{path: 'members/infos', body: {member}}]);
  await sdk.run(doFetchMember({memberId: ben}));
  expect(getMember(sdk.getState(), {memberId: ben})).toEqual({...member, yearStats});
});

test('a platform stays on when the answer to an earlier change comes later', async () => {
  const sdk = await openSdk();
  await sdk.run(doFetchUser());
  const {services} = (await sdk.run(doFetchPlatformsServices())).payload;
  const [one = 0, other = 0] = services.filter(({subscribed}) => !subscribed).map(({id}) => id);
  await sdk.answer([{path: 'platforms/service', delay: 50, times: 1}]);
  const late = sdk.run(doAddPlatformsService({id: one}));
  await sdk.run(doAddPlatformsService({id: other}));
  await late;
  const isOn = (wanted: number) =>
    getPlatformsServices(sdk.getState()).some(({id, subscribed}) => id === wanted && subscribed);
  expect([isOn(one), isOn(other)]).toEqual([true, true]);
});

test('pages of articles are joined, and the end is no error', async () => {
  const sdk = await openSdk();
  const sizes: number[] = [];
  for (const page of [1, 2, 99]) {
    const {payload} = await sdk.run(doFetchBlogPosts({page, lang: 'en'}));
    sizes.push(payload.posts.length);
  }
  expect(sizes).toEqual([10, expect.any(Number), 0]);
  const posts = getBlogPosts(sdk.getState());
  expect(posts).toHaveLength(10 + Number(sizes[1]));
});

test('reading a notification leaves the others as they are, and the moment they were read', async () => {
  const sdk = await openSdk();
  const listed = () => getNotifications(sdk.getState()) ?? [];
  const unread = () => listed().flatMap(({id, seen}) => (seen ? [] : id));
  await sdk.run(doFetchMemberNotifications());
  const [first = 0, second = 0, ...others] = unread();
  const readBefore = listed().filter(({seen}) => seen);

  await sdk.run(doMarkNotificationAsRead({notificationId: first}));
  await sdk.run(doDeleteNotification({notificationId: second}));
  expect(unread()).toEqual(others);
  await sdk.run(doMarkAllNotificationsAsRead());
  expect(unread()).toEqual([]);
  expect(listed()).toEqual(expect.arrayContaining(readBefore));

  // Meanwhile the member has deleted the others on another phone.
  await sdk.answer([{path: 'members/notifications', body: {notifications: [{id: first}]}}]);
  await sdk.run(doFetchMemberNotifications());
  expect(listed().map(({id}) => id)).toEqual([first]);
});

test('the blog comes from the web site, and other answers are no articles', async () => {
  const posts = 'article/wp-json/wp/v2/posts';
  const sdk = await openSdk(
    {path: `${posts}/5`, body: {code: 'rest_post_invalid_id', message: 'Gone'}},
    {path: `${posts}/6`, status: 404, body: {code: 'rest_post_invalid_id', message: 'Gone'}},
    {path: posts, body: [{id: 7}]},
    {path: 'article/view', body: 'ok'},
  );
  await sdk.run(doFetchBlogTagPosts({page: 1, lang: 'fr', tagSlug: 'a&page=9', excludedIds: [1, 2]}));
  await expect(sdk.run(doFetchBlogPost({postId: 5}))).rejects.toThrow('lacks');
  const gone = await sdk.run(doFetchBlogPost({postId: 6})).catch((error: unknown) => error);
  expect(gone).toMatchObject({errorCode: 404});
  expect(isRefusal(gone)).toBe(true);
  await sdk.run(doSendBlogAnalytics({timestamp: 60, page_uri: '/a&b=100%+'}));

  const [tag, , , view] = await sdk.asked();
  expect(tag?.query).toEqual({page: '1', lang: 'fr', 'filter[tag]': 'a&page=9', exclude: '1,2'});
  expect(tag?.headers).not.toHaveProperty('x-tellvantis-token');
  const [, hit = ''] = /^wp_statistics_hit=(.*)$/.exec(String(view?.body)) ?? [];
  expect(JSON.parse(hit)).toMatchObject({
    page_uri: '/a&b=100%+',
    current_page_id: null,
    track_all: '1',
  });
  expect(getBlogPosts(sdk.getState())).toEqual([]);
});

test('new articles are added at the end of their list, but at the start of the home page', async () => {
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
  expect(titles(getBlogAuthors(sdk.getState()))).toEqual(['1 old', '3 old', '2 new']);
  expect(titles(getHomePopular(sdk.getState()))).toEqual(['2 new', '3 new', '1 old']);
});
