import type {Member} from '#/sdk/members/types';
import type {Movie} from '#/sdk/movies/types';
import type {Service} from '#/sdk/platforms/types';
import type {Show} from '#/sdk/shows/types';
import {slice} from '../slice';

/** A show picked in the onboarding, and the progress in it. */
export interface PickedShow extends Show {
  followers: number;
  season: number;
  episode: number;
}
/** How the member was found: by Facebook, by name and so on. */
export type PickedFriend = Member & {type: string};

/** The picks of the onboarding, in order and without duplicates. */
interface WelcomeState {
  /** The shows proposed, page after page. */
  onboardingShows: Show[];
  shows: PickedShow[];
  moviesSeen: Movie[];
  moviesNotSeen: Movie[];
  friends: PickedFriend[];
  platforms: Service[];
  /** The list that its page shows alone, without what else could be picked. */
  narrowedTo: TitleList | null;
}
/** The lists of titles. */
export type TitleList = 'shows' | 'moviesSeen' | 'moviesNotSeen';

export interface WelcomeActions {
  WELCOME_ADD_SHOW: Show & {season?: number; episode?: number};
  WELCOME_DELETE_SHOW: number;
  WELCOME_CHANGE_EPISODE: {id: number; season: number; episode: number};
  ADD_SEEN_MOVIE: Movie;
  DELETE_SEEN_MOVIE: number;
  ADD_NOT_SEEN_MOVIE: Movie;
  DELETE_NOT_SEEN_MOVIE: number;
  PICK_FRIEND: {friend: Member; type: string};
  DROP_FRIEND: number;
  ADD_SERVICE: {service: Service};
  DELETE_SERVICE: number;
  RESET_SERVICE: undefined;
  PICKS_NARROWED: TitleList | null;
  CLEAR_ONBOARDING_SHOWS: undefined;
}

/** A record picked again takes the place it had. */
const pick = <T extends {id: number}>(held: T[], record: T): T[] =>
  held.some(({id}) => id === record.id)
    ? held.map(other => (other.id === record.id ? record : other))
    : [...held, record];
const drop = <T extends {id: number}>(held: T[], id: number): T[] => held.filter(record => record.id !== id);

/** With the last pick, a page that shows the picks alone offers everything again. */
function dropTitle(held: WelcomeState, list: TitleList, id: number): WelcomeState {
  const left = drop<{id: number}>(held[list], id);
  return {...held, [list]: left, narrowedTo: left.length > 0 ? held.narrowedTo : null};
}

const propose = (held: WelcomeState, {shows = []}: {shows?: Show[]}): WelcomeState => ({
  ...held,
  onboardingShows: [...held.onboardingShows, ...shows],
});

export const welcome = slice<WelcomeState>(
  {
    onboardingShows: [],
    shows: [],
    moviesSeen: [],
    moviesNotSeen: [],
    friends: [],
    platforms: [],
    narrowedTo: null,
  },
  {
    FETCH_SHOWS_LIST: propose,
    FETCH_DISCOVER_SHOWS: propose,
    CLEAR_ONBOARDING_SHOWS: held => ({...held, onboardingShows: []}),

    WELCOME_ADD_SHOW: (held, {season, episode = 0, ...show}) => {
      const followers = Number.parseInt(String(show.followers ?? 0), 10) || 0;
      return {...held, shows: pick(held.shows, {...show, followers, season: season || 1, episode})};
    },
    WELCOME_DELETE_SHOW: (held, id) => dropTitle(held, 'shows', id),
    WELCOME_CHANGE_EPISODE: (held, {id, season, episode}) => ({
      ...held,
      shows: held.shows.map(show => (show.id === id ? {...show, season, episode} : show)),
    }),
    ADD_SEEN_MOVIE: (held, movie) => ({...held, moviesSeen: pick(held.moviesSeen, movie)}),
    DELETE_SEEN_MOVIE: (held, id) => dropTitle(held, 'moviesSeen', id),
    ADD_NOT_SEEN_MOVIE: (held, movie) => ({...held, moviesNotSeen: pick(held.moviesNotSeen, movie)}),
    DELETE_NOT_SEEN_MOVIE: (held, id) => dropTitle(held, 'moviesNotSeen', id),
    PICK_FRIEND: (held, {friend, type}) => ({...held, friends: pick(held.friends, {...friend, type})}),
    DROP_FRIEND: (held, id) => ({...held, friends: drop(held.friends, id)}),
    ADD_SERVICE: (held, {service}) => ({...held, platforms: pick(held.platforms, service)}),
    DELETE_SERVICE: (held, id) => ({...held, platforms: drop(held.platforms, id)}),
    RESET_SERVICE: held => ({...held, platforms: []}),

    PICKS_NARROWED: (held, narrowedTo) => ({...held, narrowedTo}),
  },
);
