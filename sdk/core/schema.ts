/**
 * Gives a value of an answer the form that the app relies on: lists are lists, texts are texts. What can't be used is
 * left out, since one odd record must not take a page down.
 */
export type Parser<T> = (value: unknown) => T;

const UNUSABLE = new Error('A record without what it needs');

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
export const number = either(value => {
  const read = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined;
});
/** A number that some answers have as text. */
export const count = either<number | string>(value =>
  typeof value === 'number' || (typeof value === 'string' && value !== '' && Number.isFinite(Number(value)))
    ? value
    : undefined,
);
/** A text or a number, as it came. */
export const textOrNumber = either<number | string>(value =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined,
);
export const flag = either(value => {
  if (typeof value === 'boolean') return value;
  return value === 1 || value === '1' || (value === 0 || value === '0' ? false : undefined);
});
/** One of the service's words. New ones may come, so they are only known to be text. */
export const word = <T extends string>() => text() as Parser<T | undefined>;
export const wordOr = <T extends string>(missing: T) => text(missing) as Parser<T>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const entriesOf = <T>(values: readonly unknown[], read: Parser<T>): NonNullable<T>[] =>
  values.flatMap(value => {
    try {
      return (read(value) ?? []) as NonNullable<T>[];
    } catch (error) {
      if (error === UNUSABLE) return [];
      throw error;
    }
  });

/** A list, without the entries that can't be used. */
export const list = <T>(read: Parser<T>) =>
  either<NonNullable<T>[]>(value => (Array.isArray(value) ? entriesOf(value, read) : undefined));

/** A record of values by any key. */
export const map = <T>(read: Parser<T>) =>
  either<Record<string, NonNullable<T>>>(value => {
    if (!isRecord(value)) return;
    return Object.fromEntries(
      Object.entries(value).flatMap(([key, each]) => entriesOf([each], read).map(one => [key, one])),
    );
  });

/** A value without which its record can't be used. */
export const needed =
  <T>(read: Parser<T | undefined>): Parser<T> =>
  value => {
    const found = read(value);
    if (found === undefined) throw UNUSABLE;
    return found;
  };

/** A value that may be null, which says something of its own. */
export const orNull =
  <T>(read: Parser<T>): Parser<T | null> =>
  value =>
    value === null ? null : read(value);

/** A record by its fields. Those that aren't named stay as they came. */
export const record = <T extends object>(fields: {[K in keyof T]-?: Parser<T[K]>}) => {
  const reads = Object.entries(fields) as [string, Parser<unknown>][];
  return either<T>(value => {
    if (!isRecord(value)) return;
    const next: Record<string, unknown> = {...value};
    for (const [name, read] of reads) {
      const raw = value[name];
      const parsed = read(raw);
      if (parsed === undefined) delete next[name];
      else if (parsed !== raw) next[name] = parsed;
    }
    return next as T;
  });
};

/** A kind that is named before it exists, for records that contain each other. */
export const later =
  <T>(read: () => Parser<T>): Parser<T> =>
  value =>
    read()(value);
