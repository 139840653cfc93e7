import {type ById, toId, uniqueById, withMine, withRecords} from '../core/records';
import type {Id} from '../core/select';
import {EMPTY, type Reducer, slice} from '../core/slice';
import type {HeldMember, Member, MemberCounters, MembersPayloads, Notification} from './types';

type Members = ById<HeldMember>;

/** Shows and movies have slices of their own. */
function withoutLists({shows, favorites, movies, favorite_movies, ...record}: Member): HeldMember {
  return record;
}
const addMember = (held: Members, {member}: {member: Member}): Members =>
  withRecords<HeldMember>(held, [{...withoutLists(member), fetchedAt: Date.now()}]);
/** Lists carry less than the records that may be held already. */
const addMembers = (held: Members, {members: found}: {members: Member[]}): Members =>
  withRecords(held, found.map(withoutLists));

/** Adds to a member's record, if it is held. */
function attach(held: Members, memberId: Id, part: (record: HeldMember) => Partial<HeldMember>): Members {
  const record = held[toId(memberId) ?? -1];
  return record ? {...held, [record.id]: {...record, ...part(record)}} : held;
}
const attachEmail = (held: Members, {email}: {email: string}, me: number | null) =>
  attach(held, me, () => ({email}));
const attachSocioDemo = (held: Members, {sociodemo}: Pick<HeldMember, 'sociodemo'>, me: number | null) =>
  attach(held, me, () => ({sociodemo}));

const countList = (held: Members, memberId: Id, totals: HeldMember['totals']) =>
  attach(held, memberId, record => ({totals: {...record.totals, ...totals}}));

const count = (
  held: Members,
  me: number | null,
  name: keyof MemberCounters,
  next: (counted: number) => number,
) => attach(held, me, ({stats}) => ({stats: {...stats, [name]: next(Number(stats?.[name] ?? 0))}}));

/** Who is signed in, by id. Null until that is known. */
export const me: Reducer<number | null> = (held = null, {type, payload, me}) => {
  if (type === 'FETCH_USER') return (payload as MembersPayloads['FETCH_USER']).memberId;
  if (type === 'MEMBER_RESTORED') return (payload as MembersPayloads['MEMBER_RESTORED']).id;
  return me ?? held;
};

/** Every member who is known, the signed-in one among them. */
export const members = slice<Members>(EMPTY, {
  FETCH_USER: addMember,
  FETCH_MEMBER: addMember,
  MEMBER_RESTORED: (held, member) => withRecords(held, [member]),
  MEMBER_HIDDEN: (held, {memberId: id}) =>
    withRecords<HeldMember>(held, [{id, login: held[id]?.login ?? '', is_private: true}]),
  FETCH_FRIENDS: addMembers,
  FETCH_BLOCKED_MEMBERS: (held, {members: blocked}) =>
    addMembers(held, {members: blocked.map(member => ({...member, is_blocked: true}))}),
  FIND_MEMBERS: addMembers,
  FIND_FRIENDS: addMembers,
  MEMBER_CHANGED: (held, {memberId, changes}) =>
    memberId === null || !held[memberId] ? held : attach(held, memberId, () => changes),
  FETCH_MEMBER_EMAIL: attachEmail,
  UPDATE_MEMBER_EMAIL: attachEmail,
  FETCH_MEMBER_SOCIO_DEMO: attachSocioDemo,
  POST_MEMBER_SOCIO_DEMO: attachSocioDemo,
  FETCH_MEMBER_BADGES: (held, {memberId, badges}) => attach(held, memberId, () => ({badges})),
  FETCH_MEMBER_STATS: (held, {userId, memberStats}) =>
    attach(held, userId, record => ({memberStats: {...record.memberStats, ...memberStats}})),
  FETCH_MEMBER_YEAR_STATS: (held, {memberId, year, stats}, me) =>
    attach(held, memberId ?? me, record => ({yearStats: {...record.yearStats, [year]: stats}})),
  FETCH_FAVORITE_SHOWS: (held, {memberId, total, shows}) =>
    countList(held, memberId, {favoriteShows: total || shows.length}),
  FETCH_FAVORITE_MOVIES: (held, {memberId, total, movies}) =>
    countList(held, memberId, {favoriteMovies: total || movies.length}),
  FETCH_MEMBER_COMMENTS: (held, {memberId, total, comments}) =>
    countList(held, memberId, {comments: total || comments.length}),
  EPISODES_COUNTED_DOWN: (held, {by}, me) =>
    count(held, me, 'episodes_to_watch', left => (left >= by ? left - by : left)),
  MOVIES_COUNTED_DOWN: (held, {by}, me) => count(held, me, 'movies_to_watch', left => Math.max(left - by, 0)),
});

const read = (notification: Notification, seen: string) =>
  notification.seen ? notification : {...notification, seen};

/** By member, though only the signed-in one's are ever held. */
export const membersNotifications = slice<ById<Notification[]>>(EMPTY, {
  // The answer's order and records count, but what was read on this device stays read.
  FETCH_NOTIFICATIONS_LIST: (held, {notifications}, me) =>
    withMine(held, me, (mine = []) => {
      const seen = new Map(mine.map(one => [one.id, one.seen]));
      const fresh = notifications.map(one => (one.seen ? one : {...one, seen: seen.get(one.id) ?? one.seen}));
      return uniqueById([...fresh, ...mine]);
    }),
  MARK_ALL_NOTIFICATIONS_AS_READ: (held, {seen}, me) =>
    withMine(held, me, mine => mine?.map(one => read(one, seen))),
  MARK_NOTIFICATION_AS_READ: (held, {notificationId, seen}, me) =>
    withMine(held, me, mine => mine?.map(one => (one.id === notificationId ? read(one, seen) : one))),
  DELETE_NOTIFICATION: (held, {notificationId}, me) =>
    withMine(held, me, mine => mine?.filter(({id}) => id !== notificationId)),
  CLEAR_NOTIFICATIONS_LIST: () => EMPTY,
});
