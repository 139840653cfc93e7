import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {AppStorage} from '#/app/services/storage';
import {PushService} from '#/app/session/push';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {markAllNotifications, reloadNotifications} from '#/app/store/reloads';
import {getUnreadNotifications} from '#/app/store/selectors/notifications';
import {useLoad} from '#/app/store/useLoad';
import {getNotifications} from '#/sdk/members/selectors';
import type {Notification} from '#/sdk/members/types';

const LISTED = 50;
const TIME_TO_SEE = 1000;

const deleteAll = (ids: readonly number[]) =>
  Promise.all(ids.map(notificationId => handle('members').doDeleteNotification({notificationId})));

/** The notifications as the member sees them, and what can be done with them. */
export function useNotifications() {
  const [kept] = useState(() => AppStorage.notifications.get());
  const cached = useSelector(state => getNotifications(state));
  const load = useLoad(async () => cached ?? reloadNotifications(LISTED), []);

  // All are soon marked as read, but the list stays as it was until the member does something or others arrive.
  const unread = useSelector(getUnreadNotifications);
  const [still, setStill] = useState<readonly Notification[] | null>(null);
  if (cached && cached !== still && unread.length > 0) setStill(cached);
  const move = () => setStill(null);
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab !== router.currentTab) move();
  });
  // A message from outside opens over this list, which nobody has seen then.
  const isInFront = useIsFocused();
  useEffect(() => {
    if (unread.length === 0 || !isInFront) return;
    const timer = setTimeout(async () => {
      await markAllNotifications();
      PushService.updateBadgeIcon();
    }, TIME_TO_SEE);
    return () => clearTimeout(timer);
  }, [unread, isInFront]);

  /** Swiped away. They are deleted on refresh and at the end. */
  const [hidden, setHidden] = useState<readonly number[]>([]);
  /** Those whose rows have slid out. */
  const [gone, setGone] = useState<readonly number[]>([]);
  async function refresh() {
    await deleteAll(hidden);
    const isLeft = (id: number) => !hidden.includes(id);
    setHidden(ids => ids.filter(isLeft));
    setGone(ids => ids.filter(isLeft));
    move();
    await reloadNotifications(LISTED);
  }
  const leave = useEffectEvent(async () => {
    await deleteAll(hidden);
    await reloadNotifications(LISTED);
  });
  useEffect(() => () => void leave(), []);

  const isThere = ({id}: Notification) =>
    !gone.includes(id) && (!cached || cached.some(one => one.id === id));
  return {
    load,
    listed: (still ?? cached ?? kept).filter(isThere),
    hasHidden: hidden.length > 0,
    refresh,
    hide: (id: number) => setHidden(ids => [...ids, id]),
    drop: (id: number) => setGone(ids => [...ids, id]),
    async markAsRead(id: number) {
      await handle('members').doMarkNotificationAsRead({notificationId: id});
      move();
    },
  };
}
