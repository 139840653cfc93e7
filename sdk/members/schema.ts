import {badge} from '../badges/schema';
import {
  date,
  encodedText,
  type Fields,
  filledText,
  flag,
  list,
  map,
  needed,
  number,
  record,
  text,
} from '../core/schema';
import {movie} from '../movies/schema';
import {show} from '../shows/schema';
import type {
  Member,
  MemberCounters,
  MemberOptions,
  MemberStats,
  Notification,
  SocioDemo,
  YearStats,
} from './types';

const id = needed(number());

const options = record<MemberOptions>({
  notation: flag(),
  specials: flag(),
  global: flag(),
  mail_hebdo: flag(),
  mail_mois: flag(),
  notification_news: flag(),
  twitter_auto: flag(),
  country: text(),
  language: text(),
  comment_language: text(),
});

/** Numbers, but for the two favourites. */
const counters = (value: unknown): MemberCounters | undefined => {
  const texts = map(text())()(value);
  if (!texts) return;
  const {favorite_day, favorite_genre} = texts;
  return {...map(number())({})(texts), favorite_day, favorite_genre};
};

export const member = record<Member>({
  id,
  login: text(''),
  avatar: text(),
  profile_banner: text(),
  xp: number(),
  subscription: number(),
  locale: text(),
  valid_email: flag(),
  fb_id: text(),
  apple_id: text(),
  twitterLogin: text(),
  ads: map(flag())(),
  badges: list(badge())(),
  options: options(),
  stats: counters,
  in_account: flag(),
  is_private: flag(),
  is_blocked: flag(),
  shows: list(show())(),
  movies: list(movie())(),
  favorites: list(show())(),
  favorite_movies: list(movie())(),
});

/** What the service answers about the signed-in member after a change: it may lack the id. */
export const ownMember = record<Pick<Member, 'locale' | 'avatar' | 'profile_banner'>>({
  locale: text(),
  avatar: text(),
  profile_banner: text(),
});

/** "2026-03", with or without a day. */
const month = (value: unknown) => date()(value) ?? date()(`${value}-01`);
/** The fields of a member's statistics, which are the answer itself. */
export const memberStats: Fields<MemberStats> = {
  global: map(number())(),
  months: list(
    record<{month: string; watchedEps: number}>({month: needed(month), watchedEps: number(0)})(),
  )(),
  ratings: list(record<{rating: number; total: number}>({rating: number(0), total: number(0)})())(),
  showsGenres: map(number())(),
  moviesGenres: map(number())(),
  year: record<NonNullable<MemberStats['year']>>({watchedEps: number(0), watchedMovies: number(0)})(),
};
export const yearStats = record<YearStats>({
  watchedEps: number(0),
  addedShows: number(0),
  archivedShows: number(0),
  xp: number(0),
  fiveStars: number(0),
  badges: number(0),
  comments: number(0),
  watchedMovies: number(0),
  favoriteShowsGenre: text(),
  favoriteMoviesGenre: text(),
});
export const socioDemo = record<SocioDemo>({
  birthday: number(),
  genre: number(),
  csp: number(),
  hh_size: number(),
  hh_children: number(),
  hh_ages: text(),
  firstname: text(),
  lastname: text(),
  address1: text(),
  zipcode: text(),
  city: text(),
});

/** What a notification is about, besides its sentence. */
export const subject: Fields<NonNullable<Notification['payload']>> = {
  type: text(),
  type_id: number(),
  title: encodedText(),
  user: text(),
  user_id: number(),
  user_picture: text(),
  picture: text(),
  parent_id: number(),
  recipient: filledText(),
  show: encodedText(),
  show_id: number(),
  show_title: encodedText(),
  season: text(),
  code: text(),
  name: encodedText(),
  xp: number(),
  url: text(),
};
export const notification = record<Notification>({
  id,
  type: text(''),
  ref_id: text(''),
  url: text(),
  title: encodedText(),
  text: encodedText(''),
  html: text(''),
  date: text(''),
  // "0" while it is unread.
  seen: value => (flag()(value) === false ? undefined : filledText()(value)),
  payload: record(subject)(),
});
