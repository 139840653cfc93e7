import {type Call, Refusal} from './route';
import type {Account} from './world';
import {DAY} from './world/time';

/** The signed-in member, even if the request has another's id. */
export function selfOf(call: Call): Account {
  const self = viewerOf(call);
  if (!self) throw new Refusal(2001, 'Invalid token.');
  return self;
}

/** The signed-in member, if there is one. */
export function viewerOf({world, memberId}: Call): Account | undefined {
  return memberId === null ? undefined : world.members.get(memberId);
}

/** The member named by `id`, or else the signed-in one. Private profiles are for friends only. */
export function ownerOf(call: Call): Account {
  const [id] = call.ids;
  if (id === undefined) return selfOf(call);
  const owner = found(call.world.members, id);
  const isFriend = call.memberId !== null && owner.friends.has(call.memberId);
  if (owner.isPrivate && owner.id !== call.memberId && !isFriend) {
    throw new Refusal(2002, 'This profile is private.');
  }
  return owner;
}

export function found<T>(records: Map<number, T>, id: number | string | undefined): T {
  const record = records.get(Number(id));
  if (!record) throw new Refusal(4001, 'There is no such record.');
  return record;
}

/** Whether a parameter is true, in any spelling. */
export const isYes = (value: unknown): boolean => ['true', '1'].includes(String(value));

/** A whole number from the query, or the default. */
export function numberIn(value: string | undefined, otherwise: number): number {
  const number = Number.parseInt(value ?? '', 10);
  return Number.isNaN(number) ? otherwise : number;
}

/** What a member wrote. A long text comes in the body, since no address can hold it. */
export const textIn = ({query, body}: Call, name: string): string =>
  (query[name] ?? String(body[name] ?? '')).trim();

export function ratingIn({query}: Call): number {
  const rating = Number(query.note);
  if (!(rating >= 0 && rating <= 5)) throw new Refusal(1004, 'A note is between 0 and 5.');
  return rating;
}

/** The start of the periods "yesterday", "month" and "all". */
export function periodIn({world, query}: Call): number {
  if (query.date === 'yesterday') return world.now() - 2 * DAY;
  if (query.date === 'month') return world.now() - 31 * DAY;
  return 0;
}

export const listIn = (value: string | undefined): string[] =>
  (value ?? '')
    .split(',')
    .map(entry => entry.trim())
    .filter(Boolean);

export function sliceOf<T>(records: readonly T[], start: number, limit: number): T[] {
  return records.slice(start, start + limit);
}

/** The page that is asked for, counted from 1. */
export function numberedPage<T>({query}: Call, records: readonly T[], size = numberIn(query.nbpp, 20)): T[] {
  return sliceOf(records, (Math.max(1, numberIn(query.page, 1)) - 1) * size, size);
}

/** Sorts the highest first. Equal ones keep their order. */
export const byMost =
  <T>(rank: (record: T) => number) =>
  (one: T, other: T): number =>
    rank(other) - rank(one);

/** The records in a language, or in English where there are none. */
export function inLanguage<T extends {language: string}>(records: readonly T[], language = 'en'): T[] {
  const own = records.filter(each => each.language === language);
  return own.length > 0 || language === 'en' ? own : inLanguage(records);
}
