import {type ById, uniqueById, withMine} from '../core/records';
import {entry, type Id} from '../core/select';
import {user} from '../core/session';
import {EMPTY, slice} from '../core/slice';
import type {HeldMember, Member, Notification} from './types';

type Members = ById<HeldMember>;

/** Shows and movies have slices of their own. */
function addMember(held: Members, {memberId, member}: {memberId: number; member: Member}): Members {
  const {shows, favorites, movies, favorite_movies, ...record} = member;
  return {...held, [memberId]: record};
}

/** Adds to a member's record, if it is held. */
function attach(held: Members, memberId: Id, part: (record: HeldMember) => Partial<HeldMember>): Members {
  const record = entry(held, memberId);
  return record ? {...held, [record.id]: {...record, ...part(record)}} : held;
}
const attachEmail = (held: Members, {email}: {email: string}) => attach(held, user.userId, () => ({email}));
const attachSocioDemo = (held: Members, {sociodemo}: Pick<HeldMember, 'sociodemo'>) =>
  attach(held, user.userId, () => ({sociodemo}));

export const members = slice<Members>(EMPTY, {
  FETCH_USER: addMember,
  FETCH_MEMBER: addMember,
  FETCH_MEMBER_EMAIL: attachEmail,
  UPDATE_MEMBER_EMAIL: attachEmail,
  FETCH_MEMBER_SOCIO_DEMO: attachSocioDemo,
  POST_MEMBER_SOCIO_DEMO: attachSocioDemo,
  FETCH_MEMBER_STATS: (held, {userId, memberStats}) =>
    attach(held, userId, record => ({memberStats: {...record.memberStats, ...memberStats}})),
  FETCH_MEMBER_YEAR_STATS: (held, {memberId = user.userId, year, stats}) =>
    attach(held, memberId, record => ({yearStats: {...record.yearStats, [year]: stats}})),
});

const read = (notification: Notification, seen: string) =>
  notification.seen ? notification : {...notification, seen};

/** By member, though only the signed-in one's are ever held. */
export const membersNotifications = slice<ById<Notification[]>>(EMPTY, {
  FETCH_NOTIFICATIONS_LIST: (held, {notifications}) =>
    withMine(held, (mine = []) => uniqueById([...mine, ...notifications])),
  MARK_ALL_NOTIFICATIONS_AS_READ: (held, {seen}) => withMine(held, mine => mine?.map(one => read(one, seen))),
  MARK_NOTIFICATION_AS_READ: (held, {notificationId, seen}) =>
    withMine(held, mine => mine?.map(one => (one.id === notificationId ? read(one, seen) : one))),
  DELETE_NOTIFICATION: (held, {notificationId}) =>
    withMine(held, mine => mine?.filter(({id}) => id !== notificationId)),
  CLEAR_NOTIFICATIONS_LIST: () => EMPTY,
});
