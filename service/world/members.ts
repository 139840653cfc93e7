import {md5} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import type {Account, World} from './types';

/** The digest of a password, the only form in which the app sends one. */
export const digestOf = (text: string): string => bytesToHex(md5(utf8ToBytes(text)));

/** A member's token, the same at every start, so that nobody is signed out by one. */
export const tokenOf = (login: string): string => digestOf(`token of ${login}`);

/** The app shows ads only to members from this id on. New ones stay below it, so that nobody meets ads by chance. */
export const FIRST_WITH_ADS = 1_000_001;

/** Adds a member, by default one who has just joined and has nothing. */
export function addMember(world: World, {login, ...given}: Partial<Account> & {login: string}): Account {
  const usual = [...world.members.keys()].filter(id => id < FIRST_WITH_ADS);
  const id = given.id ?? Math.max(0, ...usual) + 1;
  const member: Account = {
    id,
    login,
    email: `${login.replace(/\W/g, '')}@mail.example`,
    password: digestOf('Popcorn!24'),
    token: tokenOf(login),
    joined: world.now(),
    locale: 'en',
    xp: 0,
    isPrivate: false,
    isAdmin: false,
    hasValidEmail: true,
    avatar: null,
    banner: null,
    options: {
      notation: true,
      specials: true,
      global: true,
      mail_hebdo: true,
      mail_mois: true,
      notification_news: true,
      twitter_auto: false,
      country: 'us',
      language: 'en',
      comment_language: 'site_locale',
    },
    sociodemo: {},
    links: {},
    shows: new Map(),
    movies: new Map(),
    seen: new Map(),
    hiddenEpisodes: new Set(),
    downloaded: new Set(),
    hiddenSeasons: new Set(),
    ratings: new Map(),
    friends: new Set(),
    blocked: new Set(),
    badges: new Map(),
    services: new Set(),
    notifications: [],
    threads: new Set(),
    votes: new Map(),
    pushes: new Map(),
    ...given,
  };
  world.members.set(id, member);
  world.tokens.set(member.token, id);
  return member;
}

export function removeMember(world: World, {id, token}: Account): void {
  world.members.delete(id);
  world.tokens.delete(token);
  for (const other of world.members.values()) {
    other.friends.delete(id);
    other.blocked.delete(id);
  }
}

export function findMember(world: World, login: string): Account | undefined {
  const wanted = login.toLowerCase();
  for (const member of world.members.values()) {
    if (member.login.toLowerCase() === wanted || member.email.toLowerCase() === wanted) return member;
  }
  return undefined;
}
