import type {Member, SocioDemo} from '#/sdk/members/types';
import {byMost, found, isYes, listIn, numberIn, ownerOf, selfOf, sliceOf, viewerOf} from '../lookup';
import {statsOf, yearStatsOf} from '../records/figures';
import {memberRecord, pictureOf, shortMember, wonBadgesOf} from '../records/members';
import {movieRecord} from '../records/movies';
import {showRecord} from '../records/shows';
import {type Call, Refusal, type Routes} from '../route';
import type {Account, World} from '../world';
import {dateTimeOf} from '../world/time';

export const members: Routes = {
  'GET members/infos': call => {
    const {world, query} = call;
    const member = ownerOf(call);
    const record = memberRecord(world, member, viewerOf(call));
    return {member: query.summary ? record : {...record, ...listsOf(world, member, query.only)}};
  },
  /** "ab%" finds every name that begins so. */
  'GET members/search': call => {
    const {world, query} = call;
    const wanted = (query.login ?? '').toLowerCase();
    const start = wanted.replace(/%$/, '');
    const matching = [...world.members.values()]
      .filter(({login}) =>
        wanted.endsWith('%') ? login.toLowerCase().startsWith(start) : login.toLowerCase() === wanted,
      )
      .sort(byMost(({xp}) => xp));
    return {
      total: matching.length,
      users: sliceOf(matching, 0, numberIn(query.limit, 21)).map(each => shortMember(world, each)),
    };
  },

  // Figures and badges

  'GET members/stats': call => ({
    ...statsOf(call.world, ownerOf(call)),
    locale: ownerOf(call).locale,
    errors: [],
  }),
  'GET members/year': call => ({
    stats: yearStatsOf(
      call.world,
      ownerOf(call),
      call.query.year ?? dateTimeOf(call.world.now()).slice(0, 4),
    ),
  }),
  'GET members/badges': call => ({badges: wonBadgesOf(call.world, ownerOf(call))}),

  // Settings

  'GET members/options': call => ({options: selfOf(call).options}),
  'POST members/option': call => {
    const {name = '', value = ''} = call.query;
    const {options} = selfOf(call);
    const isSwitch = typeof options[name as keyof typeof options] === 'boolean';
    Object.assign(options, {[name]: isSwitch ? isYes(value) : value});
    return {option: {name, value: isSwitch ? (isYes(value) ? '1' : '0') : value}};
  },
  'POST members/locale': call => {
    const member = selfOf(call);
    member.locale = call.query.locale ?? member.locale;
    return {member: {id: member.id, locale: member.locale}};
  },
  'GET members/sociodemo': call => ({sociodemo: selfOf(call).sociodemo, errors: []}),
  'POST members/sociodemo': call => {
    const member = selfOf(call);
    const {birthday, hh_ages, ...given} = call.body as SocioDemo;
    const ages = hh_ages && `|${hh_ages.replaceAll(',', '|')}|`;
    const seconds = typeof birthday === 'string' ? Date.parse(birthday) / 1000 : birthday;
    Object.assign(
      member.sociodemo,
      given,
      {...(hh_ages !== undefined && {hh_ages: ages})},
      seconds ? {birthday: seconds} : {},
    );
    return {sociodemo: member.sociodemo, errors: []};
  },

  'POST members/avatar': call => ({member: {id: call.memberId, avatar: receive(call, 'avatar')}}),
  'POST members/banner': call => ({member: {id: call.memberId, profile_banner: receive(call, 'banner')}}),
  'POST members/facebook': call => {
    const member = selfOf(call);
    member.links.facebook = call.query.fb_token;
    return {fb_id: member.links.facebook};
  },
  'POST members/twitter': call => {
    const member = selfOf(call);
    member.links.twitter = call.query.userName;
    return {twitterLogin: member.links.twitter};
  },
  'DELETE members/twitter': call => {
    delete selfOf(call).links.twitter;
    return {twitterLogin: null};
  },

  // Notifications

  'GET members/notifications': call => {
    const {world, query} = call;
    const member = selfOf(call);
    const listed = query.all === undefined || isYes(query.all) ? member.notifications : unread(member);
    const latestFirst = [...listed].sort((one, other) => other.date.localeCompare(one.date));
    if (query.sort === 'asc') latestFirst.reverse();
    const notifications = sliceOf(latestFirst, 0, numberIn(query.number, 50)).map(each => ({...each}));
    if (isYes(query.auto_mark)) for (const each of unread(member)) each.seen = dateTimeOf(world.now());
    return {total: listed.length, notifications};
  },
  'DELETE members/notification': call => {
    const member = selfOf(call);
    member.notifications = member.notifications.filter(({id}) => !call.ids.includes(id));
    return {};
  },
};

const unread = ({notifications}: Account) => notifications.filter(({seen}) => !seen);

/** The lists that a summary doesn't contain. `only` selects some. */
function listsOf(world: World, member: Account, only?: string): Partial<Member> {
  const shows = [...member.shows].map(([id, {favorited}]) => ({show: found(world.shows, id), favorited}));
  const movies = [...member.movies].map(([id, {favorited}]) => ({movie: found(world.movies, id), favorited}));
  const lists: Record<string, () => Partial<Member>> = {
    shows: () => ({shows: shows.map(({show}) => showRecord(world, show, member))}),
    favorites: () => ({
      favorites: shows.filter(each => each.favorited).map(({show}) => showRecord(world, show, member)),
    }),
    movies: () => ({movies: movies.map(({movie}) => movieRecord(world, movie, member))}),
    favorite_movies: () => ({
      favorite_movies: movies
        .filter(each => each.favorited)
        .map(({movie}) => movieRecord(world, movie, member)),
    }),
  };
  const wanted = only ? listIn(only) : Object.keys(lists);
  return Object.assign({}, ...wanted.map(name => lists[name]?.()));
}

function receive(call: Call, which: 'avatar' | 'banner'): string | null {
  const picture = call.body[which];
  if (!(picture instanceof Blob)) throw new Refusal(1004, `Missing part: ${which}.`);
  const member = selfOf(call);
  member[which] = picture;
  return pictureOf(call.world, member, which);
}
