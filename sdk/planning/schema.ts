/*
 * Parses the days of the calendar and of the agenda. An agenda day holds releases of three kinds,
 * and the `type` of each picks the parser for its payload. The small parsers at the top are
 * shared, so that the kinds treat ids, titles and ticks alike.
 */
import {
  date,
  encodedText,
  flag,
  list,
  needed,
  number,
  type Parser,
  record,
  text,
  wordOr,
} from '../core/schema';
import type {CalendarDay, Release, TimelineDay} from './types';

export const calendarDay = record<CalendarDay>({date: needed(date()), density: wordOr('normal')});

const id = needed(number());
const title = encodedText('');
const resource_url = text('');
const seen = flag(false);

/**
 * Picks the payload of one kind from the union, so a parser can't drift from the type in types.ts.
 */
type PayloadOf<T> = Extract<Release, {type: T}>['payload'];
const season = record<PayloadOf<'new_season'>>({
  id: number(0),
  show_id: id,
  show_title: title,
  season: text(''),
  episode_count: number(0),
  resource_url,
  seen,
});
/**
 * Keyed by every kind of release: one added to the union without a parser here fails to compile.
 */
const payloads: {[T in Release['type']]: Parser<PayloadOf<T> | undefined>} = {
  episode_release: record<PayloadOf<'episode_release'>>({
    id,
    code: text(''),
    title,
    show_id: id,
    show_title: title,
    resource_url,
    seen,
    special: number(0),
  })(),
  // It may lack an id of its own.
  new_season: value => {
    const payload = season()(value);
    // `||` rather than `??`, because a missing id has become 0 by now. With id 0 and show_id 102
    // the release gets the id 102.
    return payload && {...payload, id: payload.id || payload.show_id};
  },
  film_release: record<PayloadOf<'film_release'>>({
    id,
    title,
    length: number(0),
    genres: list(text())([]),
    resource_url,
    seen,
  })(),
};

const release = (value: unknown): Release | undefined => {
  // Null or undefined becomes an empty object, which has no type and so ends as undefined below.
  const {type, payload} = (value ?? {}) as {type: Release['type']; payload: unknown};
  // Looks at own keys only, so an unknown kind, or a name that objects inherit such as "toString",
  // gives undefined instead of a call to something that is no parser.
  const parsed = Object.hasOwn(payloads, type) ? payloads[type](payload) : undefined;
  return parsed && ({type, payload: parsed} as Release);
};
export const timelineDay = record<TimelineDay>({date: needed(date()), events: list(release)([])});
