import {fakePhone} from '#/app/platform/fakePhone';
import {platformKind} from '#/app/platform/kind';
import {push} from '#/app/platform/push';
import {AnalyticsService} from '#/app/services/analytics';
import {events} from '#/app/services/events';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {reloadNotifications} from '#/app/store/reloads';
import {getUnreadNotificationsCount} from '#/app/store/selectors/notifications';
import {ApiSdk} from '#/sdk';
import {openSdk} from '#/sdk/testing';
import {PushService} from '.';
import {handleNotification} from './routing';

const {recorded} = fakePhone;
let opened: {name: string; params?: object}[] = [];

beforeEach(() => {
  opened = [];
  recorded.opened = [];
  const navigator = {
    dispatch: ({payload}: {payload: {name: string}}) => opened.push(payload),
    getCurrentRoute: () => undefined,
  };
  NavigationService.setTopLevelNavigator(navigator as never);
});

const notifications = {name: 'NotificationsPage'};
/** Back leads to the other messages. */
const over = (name: string, params: object) => [notifications, {name, params}];
/** Of the web site, with the member signed in. */
const page = (path: string) => expect.stringContaining(`path=/${encodeURIComponent(path)}&`);
const thread = {type: 'show', parent_id: '7', title: 'Low Orbit'};

test.each<[data: object, body: string, opens: (object | string)[]]>([
  [
    {type: 'mention', ref_id: 10, title: 'Ben'},
    '',
    over('CommentItemPage', {id: 10, title: 'Ben', displayVisitButton: true, payload: null}),
  ],
  [
    {type: 'comment', ref_id: '10', title: 'Ben', payload: thread},
    '',
    over('CommentItemPage', {
      id: 7,
      title: 'Low Orbit',
      displayVisitButton: true,
      payload: {...thread, parent_id: 7},
    }),
  ],
  [
    {type: 'commentaire', ref_id: 10, url: '/membre/ben/evenement/77#comment-10'},
    '',
    over('TimelineSinglePage', {eventId: 77}),
  ],
  [{type: 'comment', url: '/serie/x'}, '', [page('serie/x')]],
  [
    {type: 'episode', ref_id: '12'},
    'Tonight : Men : Women S02E03',
    over('EpisodePagePage', {id: 12, title: 'Women'}),
  ],
  [{type: 'episode', ref_id: 12}, 'Tonight', over('EpisodePagePage', {id: 12, title: undefined})],
  [
    {type: 'season', ref_id: 5},
    'Low - Orbit - season 3',
    over('ShowPagePage', {showId: 5, title: 'Low - Orbit'}),
  ],
  [{type: 'season', ref_id: 5, url: '/serie/x'}, 'Season 3', [page('serie/x')]],
  [{type: 'sondage', ref_id: 4}, '', over('PollSinglePage', {pollId: 4})],
  [{type: 'poll'}, '', over('PollSinglePage', {pollId: Number.NaN})],
  [
    {type: 'blog', ref_id: 567, url: 'https://blog.example/2026/567-best-of-the-year'},
    '',
    [{name: 'HomeWPPostPage', params: {refId: 567, title: 'Best of the year'}}],
  ],
  [{type: 'constructor', url: '/membre/ben'}, '', [notifications, page('membre/ben')]],
  [{ref_id: 5, url: '/membre/ben'}, 'Low Orbit - season 3', []],
])('%j with %j opens %j', async (data, body, opens) => {
  await openSdk({path: 'members/notifications', body: {notifications: []}});
  await handleNotification(body, data);
  expect([...opened, ...recorded.opened]).toMatchObject(opens);
});

test('a message leaves the others new', async () => {
  const {asked} = await openSdk({path: 'members/notifications', body: {notifications: [{id: 1}, {id: 2}]}});
  await handleNotification('Low Orbit - season 3', {type: 'season', ref_id: 5});
  expect((await asked()).filter(({query}) => query.auto_mark)).toEqual([]);
});

test('a message that leads nowhere else shows the list, whatever lies over it', async () => {
  await openSdk({path: 'members/notifications', body: {notifications: []}});
  const stack = {routes: [notifications, {name: 'ShowPagePage'}]};
  const tabs = {index: 0, routes: [{state: stack}]};
  NavigationService.setTopLevelNavigator({
    dispatch: ({payload}: {payload: {name: string}}) => opened.push(payload),
    getCurrentRoute: () => stack.routes[1],
    getRootState: () => ({routes: [{state: tabs}]}),
  } as never);
  await handleNotification('', {type: 'friend', url: '/membre/ben'});
  expect(opened).toEqual([]);
  await handleNotification('', {type: 'friend'});
  expect(opened).toMatchObject([notifications]);
});

test('the message that started the app opens once the member is signed in, and its badge shows', async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  const unread = [{id: 1}, {id: 2, seen: '2026-03-09 20:00:00'}];
  const {asked} = await openSdk(
    {path: 'members/notifications', body: {notifications: unread}},
    {path: 'push/subscription', body: {subscription: {id: 5, type: 'notifications'}}},
  );
  AnalyticsService.initTrackers();
  recorded.badge = 9;
  const shown = jest.fn();
  events.on('displayBadge', shown);
  fakePhone.openPush({body: 'A badge', data: {type: 'badge', ref_id: '12'}});

  // After the first start, the push service doesn't know the phone for a moment.
  const known = jest.spyOn(push, 'subscriptionId').mockResolvedValue(null);
  const subscribing = jest.spyOn(push, 'onSubscribed');
  await Promise.all([PushService.configure(), PushService.configure()]);
  known.mockRestore();
  for (const [subscribed] of subscribing.mock.calls) subscribed();
  await jest.advanceTimersByTimeAsync(5000);

  expect(opened).toMatchObject([notifications]);
  expect(shown.mock.calls).toEqual([[{id: 12, userId: ApiSdk.user.userId}]]);
  expect(recorded.events).toContainEqual(expect.objectContaining({name: 'opened a notification'}));

  const requests = (await asked()).map(({path, query}) => [path, query.type ?? query.auto_mark]);
  const kinds = platformKind === 'ios' ? ['notifications', 'unread'] : ['notifications'];
  expect(requests).toEqual(expect.arrayContaining(kinds.map(kind => ['push/subscription', kind])));
  expect(requests).toHaveLength(kinds.length + 2);
  // The member has just opened the only unread one.
  expect(requests).toContainEqual(['members/notifications', 'true']);
  expect(recorded.badge).toBe(platformKind === 'ios' ? 0 : 9);
});

test('the only unread message stays read once it was opened, however late an older answer comes', async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  const listed = (seen?: string) => ({path: 'members/notifications', body: {notifications: [{id: 1, seen}]}});
  await openSdk({...listed(), delay: 500, times: 1}, {...listed(), times: 1}, listed('2026-03-09 20:00:00'));
  const late = reloadNotifications(50);
  await handleNotification('', {type: 'friend'});
  await jest.advanceTimersByTimeAsync(500);
  await late;
  expect(getUnreadNotificationsCount(AppStore.getState())).toBe(0);
});

test('a message that arrives while the app is open counts in the badge', async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  await openSdk(
    {path: 'members/notifications', body: {notifications: [{id: 1}, {id: 2}]}},
    {path: 'push/subscription', body: {}},
  );
  await PushService.configure();
  fakePhone.receivePush({badge: 2});
  await jest.advanceTimersByTimeAsync(100);
  recorded.badge = 0;
  PushService.updateBadgeIcon();
  expect(recorded.badge).toBe(platformKind === 'ios' ? 2 : 0);
});
