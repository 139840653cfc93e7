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
  /** The member has watched all of it, also where its seasons aren't known yet. */
  completed?: boolean;
}
/** How the member was found: by Facebook, by name and so on. */
type PickedFriend = Member & {type: string};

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
/** The lists of titles that are picked in the onboarding. */
export type TitleList = 'shows' | 'moviesSeen' | 'moviesNotSeen';

export interface WelcomeActions {
  WELCOME_ADD_SHOW: Show & Partial<Pick<PickedShow, 'season' | 'episode' | 'completed'>>;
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
  PICKS_NARROWED: TitleList | null;
  CLEAR_ONBOARDING_SHOWS: undefined;
}

/** A record picked again takes the place it had. */
const pick = <T extends {id: number}>(state: T[], record: T): T[] =>
  state.some(({id}) => id === record.id)
    ? state.map(other => (other.id === record.id ? record : other))
    : [...state, record];
const drop = <T extends {id: number}>(state: T[], id: number): T[] =>
  state.filter(record => record.id !== id);

/** With the last pick, a page that shows the picks alone offers everything again. */
function dropTitle(state: WelcomeState, list: TitleList, id: number): WelcomeState {
  const left = drop<{id: number}>(state[list], id);
  return {...state, [list]: left, narrowedTo: left.length > 0 ? state.narrowedTo : null};
}

const propose = (state: WelcomeState, {shows = []}: {shows?: Show[]}): WelcomeState => ({
  ...state,
  onboardingShows: [...state.onboardingShows, ...shows],
});

const initial: WelcomeState = {
  onboardingShows: [],
  shows: [],
  moviesSeen: [],
  moviesNotSeen: [],
  friends: [],
  platforms: [],
  narrowedTo: null,
};

export const welcome = slice<WelcomeState>(initial, {
  FETCH_SHOWS_LIST: propose,
  FETCH_DISCOVER_SHOWS: propose,
  CLEAR_ONBOARDING_SHOWS: state => ({...state, onboardingShows: []}),

  WELCOME_ADD_SHOW: (state, {season, episode = 0, ...show}) => {
    const followers = Number.parseInt(String(show.followers ?? 0), 10) || 0;
    return {...state, shows: pick(state.shows, {...show, followers, season: season || 1, episode})};
  },
  WELCOME_DELETE_SHOW: (state, id) => dropTitle(state, 'shows', id),
  WELCOME_CHANGE_EPISODE: (state, {id, season, episode}) => ({
    ...state,
    shows: state.shows.map(show => (show.id === id ? {...show, season, episode} : show)),
  }),
  // A movie is in one of the lists.
  ADD_SEEN_MOVIE: (state, movie) => ({
    ...state,
    moviesSeen: pick(state.moviesSeen, movie),
    moviesNotSeen: drop(state.moviesNotSeen, movie.id),
  }),
  DELETE_SEEN_MOVIE: (state, id) => dropTitle(state, 'moviesSeen', id),
  ADD_NOT_SEEN_MOVIE: (state, movie) => ({
    ...state,
    moviesNotSeen: pick(state.moviesNotSeen, movie),
    moviesSeen: drop(state.moviesSeen, movie.id),
  }),
  DELETE_NOT_SEEN_MOVIE: (state, id) => dropTitle(state, 'moviesNotSeen', id),
  PICK_FRIEND: (state, {friend, type}) => ({...state, friends: pick(state.friends, {...friend, type})}),
  DROP_FRIEND: (state, id) => ({...state, friends: drop(state.friends, id)}),
  ADD_SERVICE: (state, {service}) => ({...state, platforms: pick(state.platforms, service)}),
  DELETE_SERVICE: (state, id) => ({...state, platforms: drop(state.platforms, id)}),

  PICKS_NARROWED: (state, narrowedTo) => ({...state, narrowedTo}),
  // They are with the member's account now. Whoever signs in next begins with none.
  ONBOARDING_COMPLETED: (state, isCompleted) => (isCompleted ? initial : state),
});
