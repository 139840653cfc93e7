import {events} from '#/app/services/events';
import {capitalize} from '#/app/services/format';
import {LinkOpener} from '#/app/services/links';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {markAllNotifications, reloadNotifications} from '#/app/store/reloads';
import {getUnreadNotificationsCount} from '#/app/store/selectors/notifications';
import {ApiSdk} from '#/sdk';
import {encodedText, number, record, text} from '#/sdk/core/schema';
import {subject} from '#/sdk/members/schema';
import type {Notification} from '#/sdk/members/types';

/** What the service sends along with a message. */
interface PushData {
  type?: string;
  /** Of the comment, episode, show, poll, badge or article that it is about. */
  ref_id?: number;
  /** A page of the web site. */
  url?: string;
  title?: string;
  payload?: Notification['payload'] & {post_title?: string};
}
const pushData = record<PushData>({
  type: text(),
  ref_id: number(),
  url: text(),
  title: encodedText(),
  payload: record<NonNullable<PushData['payload']>>({...subject, post_title: encodedText()})(),
});

const {isInTab, navigate, push} = NavigationService;

/** The pages that are open above the list stay there. */
const openList = () => isInTab('NotificationsPage') || navigate('NotificationsPage');

/** Opens the screen of a message. Undefined if there is only a web page. */
type Opening = (() => void) | undefined;

function comment({ref_id, url, title, payload}: PushData): Opening {
  if (!ref_id) return;
  const [, eventId] = url?.match(/.*\/evenement\/(\d+)/s) ?? [];
  if (eventId) return () => push('TimelineSinglePage', {eventId: Number(eventId)});
  return () =>
    push('CommentItemPage', {
      // A reply opens its thread.
      id: payload?.parent_id || ref_id,
      title: payload?.title ?? title,
      displayVisitButton: true,
      payload: payload ?? null,
    });
}

/** "New episode : Saint Corvin S02E03" */
function episode({ref_id}: PushData, body: string): Opening {
  const title = body.match(/.* : (.*) S/s)?.[1];
  return ref_id ? () => push('EpisodePagePage', {id: ref_id, title}) : undefined;
}

/** "Saint Corvin - the second season is here" */
function season({ref_id}: PushData, body: string): Opening {
  const title = body.match(/(.*) - /s)?.[1];
  return ref_id && title !== undefined ? () => push('ShowPagePage', {showId: ref_id, title}) : undefined;
}

const poll = ({ref_id, url}: PushData): Opening =>
  ref_id || !url ? () => push('PollSinglePage', {pollId: Number(ref_id)}) : undefined;

function article({ref_id, url, title, payload}: PushData): Opening {
  if (!ref_id && url) return;
  // ".../567-best-of-the-year"
  const slug = url
    ?.match(/[^/-]*-([^/]*)$/)?.[1]
    ?.replaceAll('-', ' ')
    .trim();
  const known = title || payload?.post_title || payload?.title || capitalize(slug);
  return () => push('HomeWPPostPage', {refId: Number(ref_id), title: known});
}

/** What opens, by the type of the message. */
const openings: Record<string, (data: PushData, body: string) => Opening> = {
  comment,
  mention: comment,
  commentaire: comment,
  episode,
  season,
  poll,
  sondage: poll,
  blog: article,
};

function open(data: PushData, body: string) {
  const {type, url} = data;
  if (!type) return;

  if (!Object.hasOwn(openings, type)) {
    // Only the list tells what a message without an address is about.
    if (type === 'badge' || url) openList();
    else navigate('NotificationsPage');
    if (type === 'badge') setTimeout(showBadge, 500, data.ref_id);
    else void LinkOpener.openURL(url);
    return;
  }
  const openScreen = openings[type]?.(data, body);
  if (!openScreen) return void LinkOpener.openURL(url);
  // Back leads to the other messages.
  if (type !== 'blog') openList();
  openScreen();
}

function showBadge(id: number) {
  const {userId} = ApiSdk.user;
  if (userId) events.emit('displayBadge', {id, userId});
}

/** Opens what a message is about. If it was the only unread one, it is marked as read. */
export async function handleNotification(body: string, data: unknown) {
  open(pushData({})(data), encodedText('')(body));
  await reloadNotifications();
  if (getUnreadNotificationsCount(AppStore.getState()) === 1) await markAllNotifications();
}
