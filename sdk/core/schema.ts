import {decodeHTMLStrict} from 'entities/decode';
import {ApiError} from './errors';

/**
 * Gives a value of an answer the form that the app relies on: lists are lists, numbers are numbers. What can't be used
 * is left out where it stands, since one odd record must not take a page down.
 */
export type Parser<T> = (value: unknown) => T;

/** Makes a kind of value from how it is read, which gives nothing for what isn't one. */
export const either = <T>(read: (value: unknown) => T | undefined) => {
  function kind(): Parser<T | undefined>;
  function kind(missing: T): Parser<T>;
  function kind(missing?: T): Parser<T | undefined> {
    return value => read(value) ?? missing;
  }
  return kind;
};

/** A text. `text()` may be missing, `text('')` is always there; so it is with all kinds. */
export const text = either(value => {
  if (typeof value === 'string') return value;
  return typeof value === 'number' ? String(value) : undefined;
});
/** A text that says something: an empty one counts as missing. */
export const filledText = either(value => text()(value) || undefined);
/** A text in which the service may have written signs as markup: "L&#8217;été". */
export const encodedText = either(value => {
  const encoded = text()(value);
  return encoded?.includes('&') ? decodeHTMLStrict(encoded) : encoded;
});
/** A text that an editor has written as markup: "A winter <em>by the sea</em>". */
export const editedText = either(value => {
  const edited = text()(value);
  return encodedText()(edited?.replace(/<[^>]*>/g, ''))?.trim();
});
export const number = either(value => {
  const read = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined;
});
/** Yes or no, which the service also writes as 1 and 0, or "1" and "0". */
export const flag = either(value => {
  if (typeof value === 'boolean') return value;
  return value === 1 || value === '1' || (value === 0 || value === '0' ? false : undefined);
});
/** "2026-12-24", maybe with the time. */
export const date = either(value =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value) ? value : undefined,
);
/** One of the service's words. New ones may come, so they are only known to be text. */
export const word = <T extends string>() => text() as Parser<T | undefined>;
export const wordOr = <T extends string>(missing: T) => text(missing) as Parser<T>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const sentLengths = new WeakMap<readonly unknown[], number>();

/** A list, without the entries that can't be used. */
export const list = <T>(entry: Parser<T>) =>
  either<NonNullable<T>[]>(value => {
    if (!Array.isArray(value)) return;
    const usable = value.map(entry).filter(one => one !== undefined && one !== null);
    sentLengths.set(usable, value.length);
    return usable;
  });

/**
 * How many entries a list had as the service sent it. By this, and not by its length, a page tells whether it is full.
 */
export const sentLength = (page: readonly unknown[]): number => sentLengths.get(page) ?? page.length;

/** A page that was put together from others, for which the service has sent so many entries. */
export function asPage<T>(entries: readonly T[], sent: number): readonly T[] {
  const page = [...entries];
  sentLengths.set(page, sent);
  return page;
}

/** A list that says something: an empty one counts as missing. */
export const filledList = <T>(entry: Parser<T>) =>
  either<NonNullable<T>[]>(value => {
    const entries = list(entry)([])(value);
    return entries.length > 0 ? entries : undefined;
  });

/** A record of values by any key. Where it is empty, the service may send a list. */
export const map = <T>(entry: Parser<T>) =>
  either<Record<string, NonNullable<T>>>(value => {
    if (Array.isArray(value) && value.length === 0) return {};
    if (!isRecord(value)) return;
    const entries = Object.entries(value).map(([key, each]) => [key, entry(each)]);
    return Object.fromEntries(entries.filter(([, one]) => one !== undefined && one !== null));
  });

const neededOnes = new WeakSet<object>();

/** A field without which its record can't be used. */
export function needed<T>(field: Parser<T | undefined>): Parser<T> {
  const own: Parser<T> = value => field(value) as T;
  neededOnes.add(own);
  return own;
}

/** A value that may be null, which says something of its own. */
export const orNull =
  <T>(field: Parser<T>): Parser<T | null> =>
  value =>
    value === null ? null : field(value);

export type Fields<T> = {[K in keyof T]-?: Parser<T[K]>};

/** Gives a record's fields, laid over `rest`. Gives nothing if a needed one isn't there. */
function readFields<T>(fields: Fields<T>) {
  const parsers = Object.entries(fields) as [string, Parser<unknown>][];
  return (value: Record<string, unknown>, rest: Record<string, unknown> = {}): T | undefined => {
    const next = {...rest};
    for (const [name, parse] of parsers) {
      const parsed = parse(value[name]);
      if (parsed !== undefined) next[name] = parsed;
      else if (neededOnes.has(parse)) return;
      else delete next[name];
    }
    return next as T;
  };
}

/** A record by its fields. Those that aren't named stay as they came. */
export const record = <T extends object>(fields: Fields<T>) => {
  const read = readFields(fields);
  return either<T>(value => (isRecord(value) ? read(value, value) : undefined));
};

/** What is wanted of an answer: its parts with these names, or the whole. */
export type Wanted = Record<string, Parser<unknown>> | Parser<unknown>;
export type Parsed<W extends Wanted> =
  W extends Parser<infer T>
    ? Exclude<T, undefined>
    : {[Name in keyof W]: W[Name] extends Parser<infer T> ? T : never};

/** Reads what is wanted of an answer, and fails without what is needed. */
export function parseAnswer<W extends Wanted>(answer: unknown, wanted: W): Parsed<W> {
  const parsed =
    typeof wanted === 'function' ? wanted(answer) : readFields(wanted)(isRecord(answer) ? answer : {});
  if (parsed === undefined) throw new ApiError(200, undefined, 'The answer lacks what was asked for');
  return parsed as Parsed<W>;
}
