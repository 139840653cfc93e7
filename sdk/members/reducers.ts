import {type ById, toId, uniqueById, withMine, withRecords} from '../core/records';
import type {Id} from '../core/select';
import {EMPTY, type Reducer, slice} from '../core/slice';
import type {CachedMember, Member, MemberCounters, MembersPayloads, Notification} from './types';

type Members = ById<CachedMember>;

/** Shows and movies have slices of their own. */
function withoutLists({shows, favorites, movies, favorite_movies, ...record}: Member): CachedMember {
  return record;
}
/** What later reads attach to a record, and what only this phone knows. */
function attachedTo({badges, email, sociodemo, yearStats, memberStats, totals, avatarEdition}: CachedMember) {
  return {badges, email, sociodemo, yearStats, memberStats, totals, avatarEdition};
}
/** A whole record takes the place of the one before: what it lacks is gone, such as a picture. */
const addMember = (state: Members, {member}: {member: Member}): Members => {
  const before = state[member.id];
  return {...state, [member.id]: {...(before && attachedTo(before)), ...withoutLists(member)}};
};
/** Lists carry less than the records that may be cached already. */
const addMembers = (state: Members, {members: found}: {members: Member[]}): Members =>
  withRecords(state, found.map(withoutLists));

/** Adds to a member's record, if it is cached. */
function attach(
  state: Members,
  memberId: Id,
  part: (record: CachedMember) => Partial<CachedMember>,
): Members {
  const record = state[toId(memberId) ?? -1];
  return record ? {...state, [record.id]: {...record, ...part(record)}} : state;
}
const attachEmail = (state: Members, {email}: {email: string}, me: number | null) =>
  attach(state, me, () => ({email}));
const attachSocioDemo = (state: Members, {sociodemo}: Pick<CachedMember, 'sociodemo'>, me: number | null) =>
  attach(state, me, () => ({sociodemo}));

const countList = (state: Members, memberId: Id, totals: CachedMember['totals']) =>
  attach(state, memberId, record => ({totals: {...record.totals, ...totals}}));

/** Counts what a change adds to the member's counters, until the service has counted again. */
function count(state: Members, {counters = {}}: {counters?: MemberCounters}, me: number | null): Members {
  const stats = state[me ?? -1]?.stats ?? {};
  const changed = (Object.keys(counters) as (keyof MemberCounters)[])
    .filter(name => counters[name] && stats[name] !== undefined)
    .map(name => [name, Math.max(0, Number(stats[name]) + Number(counters[name]))]);
  return changed.length > 0
    ? attach(state, me, () => ({stats: {...stats, ...Object.fromEntries(changed)}}))
    : state;
}

/** Who is signed in, by id. Null until that is known. */
export const me: Reducer<number | null> = (state = null, {type, payload, me}) => {
  if (type === 'FETCH_USER') return (payload as MembersPayloads['FETCH_USER']).memberId;
  if (type === 'MEMBER_RESTORED') return (payload as MembersPayloads['MEMBER_RESTORED']).id;
  return me ?? state;
};

/** Every member who is known, the signed-in one among them. */
export const members = slice<Members>(EMPTY, {
  FETCH_USER: addMember,
  FETCH_MEMBER: addMember,
  MEMBER_RESTORED: (state, member) => withRecords(state, [member]),
  MEMBER_HIDDEN: (state, {memberId: id}) =>
    withRecords<CachedMember>(state, [
      {id, login: state[id]?.login ?? '', is_private: true, is_hidden: true},
    ]),
  FETCH_FRIENDS: addMembers,
  FETCH_BLOCKED_MEMBERS: (state, {members: blocked}) =>
    addMembers(state, {members: blocked.map(member => ({...member, is_blocked: true}))}),
  FIND_MEMBERS: addMembers,
  FIND_FRIENDS: addMembers,
  MEMBER_CHANGED: (state, {memberId, changes, options}) =>
    attach(state, memberId, record => ({
      ...changes,
      ...(options && {options: {...record.options, ...options}}),
    })),
  FETCH_MEMBER_EMAIL: attachEmail,
  UPDATE_MEMBER_EMAIL: attachEmail,
  FETCH_MEMBER_SOCIO_DEMO: attachSocioDemo,
  POST_MEMBER_SOCIO_DEMO: attachSocioDemo,
  FETCH_MEMBER_BADGES: (state, {memberId, badges}) => attach(state, memberId, () => ({badges})),
  FETCH_MEMBER_STATS: (state, {userId, memberStats}) =>
    attach(state, userId, record => ({memberStats: {...record.memberStats, ...memberStats}})),
  FETCH_MEMBER_YEAR_STATS: (state, {memberId, year, stats}, me) =>
    attach(state, memberId ?? me, record => ({yearStats: {...record.yearStats, [year]: stats}})),
  FETCH_FAVORITE_SHOWS: (state, {memberId, total, shows}) =>
    countList(state, memberId, {favoriteShows: total || shows.length}),
  FETCH_FAVORITE_MOVIES: (state, {memberId, total, movies}) =>
    countList(state, memberId, {favoriteMovies: total || movies.length}),
  FETCH_COMMENTS: (state, {kind, id, total, comments}) =>
    kind === 'member' ? countList(state, id, {comments: total || comments.length}) : state,
  EPISODES_CHANGED: count,
  SEASON_CHANGED: count,
  SHOW_CHANGED: count,
  MOVIE_CHANGED: count,
});

const read = (notification: Notification, seen: string) =>
  notification.seen ? notification : {...notification, seen};

/** The notifications by member, though only the signed-in one ever has some here. */
export const membersNotifications = slice<ById<Notification[]>>(EMPTY, {
  // Some may have been read or deleted elsewhere.
  FETCH_NOTIFICATIONS_LIST: (state, {notifications}, me) =>
    withMine(state, me, () => uniqueById(notifications)),
  MARK_ALL_NOTIFICATIONS_AS_READ: (state, {seen}, me) =>
    withMine(state, me, mine => mine?.map(one => read(one, seen))),
  MARK_NOTIFICATION_AS_READ: (state, {notificationId, seen}, me) =>
    withMine(state, me, mine => mine?.map(one => (one.id === notificationId ? read(one, seen) : one))),
  DELETE_NOTIFICATION: (state, {notificationId}, me) =>
    withMine(state, me, mine => mine?.filter(({id}) => id !== notificationId)),
});
