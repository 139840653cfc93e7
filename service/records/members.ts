/*
 * Builds the records of members and badges at several levels of detail. The short form is the base
 * of the full one, which adds figures and depends on who is looking. Badges come from the fixed
 * list, joined with the levels that a member has reached.
 */
import type {Badge} from '#/sdk/badges/types';
import type {Member} from '#/sdk/members/types';
import type {Account, World} from '../world';
import {BADGES} from '../world/catalogue/material/badges';
import {DAY, dateTimeOf, yearOf} from '../world/time';
import {countersOf} from './figures';

/** A member as in friends' lists and search results. */
export function shortMember(world: World, member: Account): Member {
  const {id, login, xp} = member;
  return {id, login, xp, avatar: pictureOf(world, member, 'avatar')};
}

/**
 * Without a viewer, neither the relation to the viewer nor the private fields are included.
 * Members are compared by identity, so `viewer` and `member` must be the same object for people to
 * get their own locale, linked accounts and ads.
 */
export function memberRecord(world: World, member: Account, viewer?: Account): Member {
  const {id, isPrivate, joined, links, locale, options, hasValidEmail, ads} = member;
  return {
    ...shortMember(world, member),
    profile_banner: pictureOf(world, member, 'banner'),
    subscription: yearOf(joined),
    is_private: isPrivate,
    ...(viewer &&
      viewer !== member && {in_account: viewer.friends.has(id), is_blocked: viewer.blocked.has(id)}),
    stats: countersOf(world, member),
    options,
    ...(viewer === member && {
      locale,
      valid_email: hasValidEmail,
      fb_id: links.facebook ?? null,
      apple_id: links.apple ?? null,
      twitterLogin: links.twitter ?? null,
      ads,
    }),
  };
}

/** The address of a member's picture. A changed one gets another, since the old one may be cached. */
export function pictureOf(world: World, member: Account, which: 'avatar' | 'banner'): string | null {
  const picture = member[which];
  if (!picture) return null;
  const address = `${world.host}/pictures/${which === 'avatar' ? 'members' : 'banners'}?id=${member.id}`;
  return picture === 'drawn' ? address : `${address}&version=${picture.size}`;
}

/** The badges that a member has, with the day on which they won them. */
export function wonBadgesOf(world: World, member: Account): Badge[] {
  const events = [...world.events.values()].filter(
    ({type, memberId}) => type === 'badge' && memberId === member.id,
  );
  return badgesOf(world, member)
    .filter(({level}) => level > 0)
    .map(badge => {
      // A badge without an event gets a date that stays the same between calls: the one with id 3
      // counts as won three days after joining.
      const won = events.find(({ref_id}) => ref_id === badge.id)?.at ?? member.joined + badge.id * DAY;
      return {...badge, date: dateTimeOf(won)};
    });
}

/**
 * Returns the whole list in its fixed order, with level 0 for what isn't won. Without a member
 * every level is 0.
 */
export function badgesOf(world: World, member: Account | undefined): Badge[] {
  return BADGES.map(badge => ({
    ...badge,
    picture_url: `${world.host}/pictures/badges?id=${badge.id}`,
    level: member?.badges.get(badge.id) ?? 0,
    width: 256,
    height: 256,
  }));
}
