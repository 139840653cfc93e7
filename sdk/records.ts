import type {Badge} from './badges/types';
import type {Author, Category, Post} from './blog/types';
import type {Comment} from './comments/types';
import {
  count,
  either,
  flag,
  later,
  list,
  map,
  needed,
  number,
  orNull,
  type Parser,
  record,
  text,
  textOrNumber,
  word,
  wordOr,
} from './core/schema';
import type {HomeBanner, HomeBlock} from './home/types';
import type {
  Member,
  MemberCounters,
  MemberOptions,
  MemberStats,
  Notification,
  SocioDemo,
  YearStats,
} from './members/types';
import type {Movie, MovieUser, SimilarMovie} from './movies/types';
import type {Person} from './persons/types';
import type {CalendarDay} from './planning/types';
import type {Platform, Service} from './platforms/types';
import type {Poll} from './polls/types';
import type {
  Article,
  Character,
  Episode,
  EpisodeShow,
  EpisodeUser,
  Friend,
  Picture,
  PlatformOffer,
  Season,
  Show,
  ShowToWatch,
  ShowUser,
  SimilarShow,
  Tag,
  Video,
} from './shows/types';
import type {Subtitle} from './subtitles/types';
import type {TimelineEvent} from './timelines/types';

/*
 * What the records of the service's answers are made of. The types say what a record has; here each field is parsed
 * once, where it enters, so that no row has to ask whether a list is one. A new field of a type is asked for here.
 */

const id = needed(number());
/** "2026-12-24", maybe with the time. */
const date = either(value =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value) ? value : undefined,
);

const friend = record<Friend>({id, login: text(''), note: number()});
const friends = list(friend());
const subtitle = record<Subtitle>({
  id,
  file: text(''),
  url: text(''),
  source: text(''),
  language: text(''),
  quality: number(0),
});
const offer = record<PlatformOffer>({
  id,
  name: text(''),
  logo: text(''),
  link_url: text(''),
  platform: text(),
  link: text(),
  available: record<{first: number; last: number}>({first: number(0), last: number(0)})(),
});
const link = record<{platform: string; link: string}>({platform: text(''), link: needed(text())});
const notes = record<{total: number; mean: number; user: number}>({
  total: number(0),
  mean: number(0),
  user: number(0),
});

const season = record<Season>({
  number: needed(number()),
  episodes: count(0),
  seen: flag(false),
  hidden: flag(false),
  has_subtitles: flag(),
  note: number(),
  notes: record<{mean: number; user: number}>({mean: number(0), user: number(0)})(),
});

const showUser = record<ShowUser>({
  remaining: number(0),
  status: number(0),
  note: number(0),
  archived: flag(false),
  favorited: flag(false),
  last: text(),
  next: record<NonNullable<ShowUser['next']>>({id, title: text(''), code: text(''), date: text('')})(),
  tags: text(),
  friends_watching: friends(),
});

const images = record<NonNullable<Show['images']>>({poster: orNull(text('')), show: orNull(text(''))});
const show = record<Show>({
  id,
  title: text(''),
  original_title: text(),
  description: text(),
  status: word(),
  creation: count(),
  seasons: count(),
  episodes: count(),
  length: count(),
  network: text(),
  genres: map(text())(),
  showrunners: list(
    record<{id: number; name: string; picture: string | null}>({
      id,
      name: text(''),
      picture: orNull(text('')),
    })(),
  )(),
  followers: count(),
  comments: count(),
  notes: notes(),
  images: images(),
  poster: orNull(text()),
  trailer: text(),
  next_trailer: text(),
  next_trailer_host: text(),
  resource_url: text(),
  thetvdb_id: number(),
  platforms: record<NonNullable<Show['platforms']>>({
    svods: list(offer())([]),
    vod: list(offer())([]),
    forced: list(offer())([]),
  })(),
  svods: map(list(offer())())(),
  seasons_details: list(season())(),
  in_account: flag(),
  user: orNull(showUser()),
});

const character = record<Character>({
  id: number(0),
  name: text(''),
  actor: text(''),
  picture: orNull(text('')),
  person_id: count(),
  movie_id: number(),
});

const episodeShow = record<EpisodeShow>({
  id,
  title: text(''),
  in_account: flag(),
  poster: text(),
  remaining: number(),
  progress: number(),
  minutes_remaining: number(),
});
const episodeUser = record<EpisodeUser>({
  seen: flag(),
  seen_date: text(),
  hidden: flag(),
  downloaded: flag(),
  friends_watched: friends(),
});

const episode = record<Episode>({
  id,
  title: text(''),
  code: text(''),
  season: number(0),
  episode: number(0),
  global: number(0),
  special: number(0),
  date: text(''),
  description: text(),
  director: text(),
  writers: list(text())(),
  characters: list(character())(),
  youtube_id: text(),
  platform_links: list(link())(),
  comments: count(),
  seen_total: count(),
  note: record<{mean: number; user: number | string}>({mean: number(0), user: count(0)})(),
  resource_url: text(),
  thetvdb_id: number(),
  subtitles: list(subtitle())(),
  watched_by: friends(),
  is_new: flag(),
  hidden: flag(),
  show: needed(episodeShow()),
  user: episodeUser(),
});
/** Only the list to watch says what is unseen. */
const showToWatch: Parser<ShowToWatch | undefined> = value => {
  const state = show()(value) as ShowToWatch | undefined;
  return state?.unseen ? {...state, unseen: list(episode())([])(state.unseen)} : state;
};

const movieUser = record<MovieUser>({
  in_account: flag(false),
  status: value => number(-1)(value) as MovieUser['status'],
  favorited: flag(false),
  date: text(),
  tags: text(),
  friends_watched: friends(),
  friends_want_to_watch: friends(),
});
const movie = record<Movie>({
  id,
  title: text(''),
  other_title: record<{language: string; title: string}>({language: text(''), title: text('')})(),
  tagline: text(),
  synopsis: text(),
  director: text(),
  language: text(),
  genres: list(text())(),
  length: count(),
  release_date: text(),
  original_release_date: text(),
  followers: count(),
  comments: count(),
  notes: notes(),
  poster: text(),
  backdrop: text(),
  trailer: text(),
  tmdb_id: number(),
  resource_url: text(),
  platforms_svod: list(offer())(),
  platform_links: list(link())(),
  user: movieUser(),
  auth_user: movieUser(),
});

const badge = record<Badge>({
  id,
  name: text(''),
  description: text(''),
  picture_url: text(''),
  level: number(0),
  width: number(0),
  height: number(0),
  date: text(),
});

const memberCounters: Parser<MemberCounters | undefined> = value =>
  record<Pick<MemberCounters, 'favorite_day' | 'favorite_genre'>>({
    favorite_day: text(),
    favorite_genre: text(),
  })()(map(textOrNumber())()(value));

const member = record<Member>({
  id,
  login: text(''),
  avatar: text(),
  profile_banner: text(),
  xp: number(),
  subscription: count(),
  locale: text(),
  valid_email: flag(),
  fb_id: count(),
  apple_id: text(),
  twitterLogin: text(),
  ads: map(flag())(),
  badges: list(badge())(),
  options: value => (typeof value === 'object' && value ? (value as MemberOptions) : undefined),
  stats: memberCounters,
  in_account: flag(),
  is_private: flag(),
  is_blocked: flag(),
  shows: list(show())(),
  movies: list(movie())(),
  favorites: list(show())(),
  favorite_movies: list(movie())(),
});

/** The answer itself. */
const memberStats: {[K in keyof MemberStats]-?: Parser<MemberStats[K]>} = {
  global: map(number())(),
  months: list(
    record<{month: string; watchedEps: number}>({month: needed(date()), watchedEps: number(0)})(),
  )(),
  ratings: list(record<{rating: number; total: number}>({rating: number(0), total: number(0)})())(),
  showsGenres: map(number())(),
  moviesGenres: map(number())(),
  year: record<NonNullable<MemberStats['year']>>({watchedEps: number(0), watchedMovies: number(0)})(),
};
const yearStats = record<YearStats>({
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
const socioDemo = record<SocioDemo>({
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

const about = record<NonNullable<Notification['payload']>>({
  type: text(),
  type_id: count(),
  title: text(),
  user: text(),
  user_id: count(),
  user_picture: text(),
  picture: text(),
  parent_id: count(),
  recipient: text(),
  show: text(),
  show_id: count(),
  show_title: text(),
  season: text(),
  code: text(),
  name: text(),
  xp: number(),
  url: text(),
});
const notification = record<Notification>({
  id,
  type: text(''),
  ref_id: text(''),
  url: text(),
  title: text(),
  text: text(''),
  html: text(''),
  date: text(''),
  seen: text(),
  payload: about(),
});

const comment = record<Comment>({
  id,
  inner_id: number(0),
  ref_id: number(0),
  type: wordOr('show'),
  in_reply_to: number(),
  user_id: number(0),
  login: text(''),
  text: text(''),
  date: text(''),
  replies: number(0),
  user_note: number(),
  is_subscribed: flag(),
});

const event = record<TimelineEvent>({
  id,
  type: needed(word()),
  ref_id: number(0),
  ref: text(),
  user: text(''),
  user_id: number(0),
  date: text(''),
  comments: number(0),
  comments_by_user: number(0),
  data: record<TimelineEvent['data']>({note: number(), type: text(), id: number()})({}),
  html: text(''),
  first_comments: list(comment())([]),
});

const poll = record<Poll>({
  id,
  title: text(''),
  question: orNull(text('')),
  answers: list(record<{answer: string; percentage: number}>({answer: text(''), percentage: number(0)})())(
    [],
  ),
  total_answers: number(0),
  user_answer: value => number()(value) ?? null,
  comments: number(0),
  active: flag(false),
  video_slug: text(),
  last: flag(),
});

const picture = record<Picture>({id, url: text(''), width: number(0), height: number(0), date: text('')});
const video = record<Video>({
  id,
  host: text(''),
  slug: text(''),
  url: text(''),
  title: text(''),
  date: text(''),
  season: number(),
  show: later(() => show()),
});

const role = <T extends object>(of: {[K in keyof T]-?: Parser<T[K]>}) =>
  list(record<T & {name: string}>({...of, name: text('')} as never)())();
const person = record<Person>({
  id: number(0),
  name: text(''),
  birthday: text(),
  deathday: text(),
  description: text(),
  picture: text(),
  showrunner_shows: list(show())(),
  shows: role<{show: Show}>({show: needed(show())}),
  movies: role<{movie: Movie}>({movie: needed(movie())}),
  last: record<NonNullable<Person['last']>>({show: show(), movie: movie()})(),
});

const platform = record<Platform>({id, name: text(''), logo: text('')});
const service = record<Service>({
  id,
  name: text(''),
  logo: text(''),
  subscribed: flag(false),
  filter: text(),
});
const tag = record<Tag>({tag: needed(text())});

const homeBlock = record<HomeBlock>({
  type: word(),
  id: count(),
  slug: text(),
  title: text(),
  post_title: text(),
  endpoint: word(),
  config: record<NonNullable<HomeBlock['config']>>({banner_id: number(), platform_id: number()})(),
  partner: flag(),
  logo: text(),
});
const homeBanner = record<HomeBanner>({
  title: text(''),
  text: text(''),
  image_url: text(''),
  dest_url: text(''),
});

const rendered = record<{rendered: string}>({rendered: text('')})({rendered: ''});
const extras = (value: unknown) => (value && typeof value === 'object' ? value : false) as Post['acf'];
export const post = record<Post>({
  id,
  date: text(''),
  link: text(''),
  title: rendered,
  excerpt: rendered,
  content: rendered,
  author: number(0),
  categories: list(number())([]),
  jetpack_featured_media_url: text(),
  'jetpack-related-posts': list(record<{id: number}>({id})())(),
  acf: extras,
});
export const author = record<Author>({id, name: text('')});
export const category = record<Category>({id, name: text('')});

const article = record<Article>({id, title: text(''), image: orNull(text('')), date: text('')});
/** The home's come whole. */
const anyArticle: Parser<unknown> = value =>
  typeof value === 'object' && value && 'content' in value ? post()(value) : article()(value);

/** Of a show or a movie. */
const similar = record<Partial<SimilarShow & SimilarMovie>>({
  id,
  show_id: number(),
  show_title: text(),
  images: images(),
  movie_id: number(),
  movie_title: text(),
  poster: text(),
});

const calendarDay = record<CalendarDay>({date: needed(date()), density: wordOr('normal')});
const release = record<{type: string; payload: object}>({
  type: needed(text()),
  payload: needed(
    record<{id: number; title?: string; show_title?: string; genres?: string[]}>({
      id,
      title: text(),
      show_title: text(),
      genres: list(text())(),
    })(),
  ),
});
const timelineDay = record<{date: string; events: object[]}>({
  date: needed(date()),
  events: list(release())([]),
});
const anyDay: Parser<unknown> = value =>
  typeof value === 'object' && value && 'density' in value ? calendarDay()(value) : timelineDay()(value);

/** Those that were marked with a season come with their ids alone. */
const marked = record<{id: number}>({id});
const anyEpisode: Parser<unknown> = value =>
  typeof value === 'object' && value && 'season' in value ? episode()(value) : marked()(value);

/** What stands under a name in an answer, whatever was asked. */
const parts: Record<string, Parser<unknown>> = {
  show: orNull(show()),
  shows: list(showToWatch)(),
  episode: episode(),
  episodes: list(anyEpisode)(),
  seasons: list(season())(),
  characters: list(character())(),
  pictures: list(picture())(),
  videos: list(video())(),
  subtitles: list(subtitle())(),
  movie: movie(),
  movies: list(movie())(),
  member: member(),
  users: list(member())(),
  ...memberStats,
  stats: yearStats(),
  sociodemo: socioDemo(),
  notifications: list(notification())(),
  badge: badge(),
  badges: list(badge())(),
  comment: comment(),
  comments: list(comment())(),
  event: event(),
  events: list(event())(),
  poll: poll(),
  polls: list(poll())(),
  person: person(),
  services: list(service())(),
  tags: list(tag())(),
  blocks: list(homeBlock())(),
  banner: homeBanner(),
  posters: list(text())(),
  articles: list(anyArticle)(),
  similars: list(similar())(),
  genres: map(text())(),
  days: list(anyDay)(),
  total: number(),
};
const platforms = record<{svod?: Platform[]; vod?: Platform[]}>({
  svod: list(platform())(),
  vod: list(platform())(),
});

/** Gives the records of an answer the form that the app relies on. */
export function parseAnswer(answer: unknown): unknown {
  if (typeof answer !== 'object' || answer === null || Array.isArray(answer)) return answer;
  const next: Record<string, unknown> = {...answer};
  for (const [name, value] of Object.entries(answer)) {
    const read = name === 'platforms' ? platforms() : Object.hasOwn(parts, name) ? parts[name] : undefined;
    if (!read) continue;
    const parsed = read(value);
    if (parsed === undefined) delete next[name];
    else next[name] = parsed;
  }
  return next;
}
