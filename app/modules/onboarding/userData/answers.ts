import dayjs from 'dayjs';
import {formatBackEndDate, formatJSDate} from '#/app/services/format';
import type {SocioDemo} from '#/sdk/members/types';

/** The service's names of the children's ages. */
export const ages = ['0-5', '6-12', '13-15', '16-18'] as const;
export type Age = (typeof ages)[number];

/** What the member has said of their life, or nothing. */
export interface Answers {
  /** As it is written: "24/12/1990". */
  birthday: string;
  genre: number;
  csp?: number;
  hh_size?: number;
  hh_children?: number;
  /** One for each child. */
  ages: (Age | undefined)[];
}

const HALF_A_DAY = 12 * 60 * 60;

export function answersOf({birthday, genre = 0, csp, hh_size, hh_children, hh_ages}: SocioDemo): Answers {
  // Midnight at the service, and the same day everywhere.
  const day = birthday && new Date((Number(birthday) + HALF_A_DAY) * 1000).toISOString().slice(0, 10);
  const told = hh_ages?.match(/\d+-\d+/g) ?? [];
  return {
    birthday: day ? formatJSDate(day) : '',
    genre,
    csp,
    hh_size,
    hh_children,
    ages: Array.from({length: hh_children ?? 0}, (_, child) => ages.find(age => age === told[child])),
  };
}

const YOUNGEST = 15;

/** Reads a day, if it is one on which a member can have been born. */
export function readBirthday(text: string): string | undefined {
  const day = dayjs(text, 'DD/MM/YYYY', true);
  const isPossible = day.isValid() && day.year() >= 1900 && day.isBefore(dayjs().subtract(YOUNGEST, 'year'));
  return isPossible ? formatBackEndDate(day.toDate()) : undefined;
}

/**
 * The answers as the service takes them. Each question comes after the one before, so that answers to later ones alone
 * don't count.
 */
export function recordOf({birthday, genre, csp, hh_size, hh_children = 0, ages}: Answers): SocioDemo {
  const born = readBirthday(birthday);
  if (!born) return {};
  if (csp === undefined) return {birthday: born, genre};
  if (hh_size === undefined) return {birthday: born, genre, csp};
  const hh_ages = ages.filter(age => age !== undefined).join(',') || null;
  return {birthday: born, genre, csp, hh_size, hh_children, hh_ages};
}
