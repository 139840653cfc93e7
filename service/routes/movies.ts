import type {Movie, MovieState} from '#/sdk/movies/types';
import {
  byMost,
  found,
  isYes,
  listIn,
  numberIn,
  ownerOf,
  ratingIn,
  selfOf,
  sliceOf,
  viewerOf,
} from '../lookup';
import {foundMovie, isOut, listedMovie, movieRecord, shortMovie} from '../records/movies';
import {articlesAbout} from '../records/parts';
import {type Call, oneOrMany, Refusal, type Routes} from '../route';
import {type Account, type MovieMark, refOf, type StoredMovie, type World} from '../world';
import {GENRES} from '../world/catalogue/material/platforms';
import {forgetMovie, lastEvent, markMovie, rate} from '../world/marks';

export const movies: Routes = {
  'GET movies/movie': call => {
    const viewer = viewerOf(call);
    return oneOrMany(call, 'movie', 'movies', id =>
      movieRecord(call.world, found(call.world.movies, id), viewer),
    );
  },

  // What a member does with a movie. The answer is the movie with the member's new part.

  'POST movies/movie': call =>
    changed(call, (member, movie) => {
      markMovie(call.world, member, movie, {state: stateIn(call)});
      if (call.query.note) rateMovie(call, member, movie);
    }),
  'DELETE movies/movie': call => changed(call, forgetMovie),
  'POST movies/favorite': call =>
    changed(call, (member, movie) => markMovie(call.world, member, movie, {favorited: true})),
  'DELETE movies/favorite': call =>
    changed(call, (member, movie) => {
      const mark = member.movies.get(movie.id);
      if (mark) mark.favorited = false;
    }),
  'POST movies/note': call => changed(call, (member, movie) => rateMovie(call, member, movie)),

  // Lists of a member

  'GET movies/member': call => {
    const {state} = call.query;
    return pageOf(call, mark => (state === undefined ? mark.state !== -1 : mark.state === Number(state)));
  },
  'GET movies/favorites': call => pageOf(call, ({favorited}) => favorited),

  // What the page of a movie is made of

  'GET movies/characters': call => ({characters: movieIn(call).cast}),
  'GET movies/articles': call => ({
    articles: articlesAbout(call.world, refOf('movie', movieIn(call).id), viewerOf(call)),
  }),
  'GET movies/similars': call => {
    const movie = movieIn(call);
    return {
      similars: similarTo(call.world, movie, 12).map(({id, title, facts}) => ({
        id: movie.id * 1000 + id,
        movie_id: id,
        movie_title: title,
        poster: facts.poster,
      })),
    };
  },

  // Browsing

  'GET movies/genres': () => ({genres: GENRES}),
  'GET movies/search': call => {
    const wanted = (call.query.title ?? '').replaceAll('%', '').trim().toLowerCase();
    const matching = popularMovies(call.world).filter(({title, facts}) =>
      [title, facts.other_title?.title ?? ''].some(each => each.toLowerCase().includes(wanted)),
    );
    return browsed(call, matching, numberIn(call.query.nbpp, 21));
  },
  'GET movies/discover': call => {
    const now = call.world.now();
    const isUpcoming = call.query.type === 'upcoming';
    const offered = popularMovies(call.world).filter(
      ({released}) => released > 0 && released > now === isUpcoming,
    );
    return browsed(call, offered, numberIn(call.query.limit, 21));
  },
};

const movieIn = ({world, ids}: Call): StoredMovie => found(world.movies, ids[0]);

function stateIn({query}: Call): MovieState {
  const state = Number(query.state);
  if (state !== 0 && state !== 1 && state !== 2) throw new Refusal(1004, 'A state is 0, 1 or 2.');
  return state;
}

function changed(call: Call, change: (member: Account, movie: StoredMovie) => void): {movie: Movie} {
  const member = selfOf(call);
  const movie = movieIn(call);
  change(member, movie);
  return {movie: movieRecord(call.world, movie, member)};
}

function rateMovie(call: Call, member: Account, movie: StoredMovie): void {
  const note = ratingIn(call);
  rate(member, refOf('movie', movie.id), note, movie.facts);
  const event = lastEvent(call.world, member, 'film_add', movie.id);
  if (event && !event.isWish) event.data = {note};
}

// Lists of a member

interface Marked {
  movie: StoredMovie;
  mark: MovieMark;
}

/** A page of the owner's list, filtered and sorted. Records hold the owner's part, whoever asks. */
function pageOf(call: Call, isWanted: (mark: MovieMark) => boolean) {
  const {world, query} = call;
  const owner = ownerOf(call);
  const marked = [...owner.movies]
    .map(([id, mark]): Marked => ({movie: found(world.movies, id), mark}))
    .filter(({movie, mark}) => isWanted(mark) && hasRelease(call, movie) && hasTags(call, mark));
  const page = sliceOf(
    sorted(marked, owner, query.order ?? 'added'),
    numberIn(query.start, 0),
    numberIn(query.limit, marked.length),
  );
  return {
    total: marked.length,
    movies: page.map(({movie}) =>
      isYes(query.summary) ? shortMovie(movie, owner) : listedMovie(world, movie, owner),
    ),
  };
}

/** 0 asks for what is still to come, 1 for what is out, anything else for both. */
function hasRelease({world, query}: Call, movie: StoredMovie): boolean {
  if (query.released === '1') return isOut(world, movie);
  return query.released !== '0' || !isOut(world, movie);
}

function hasTags({query}: Call, {tags}: MovieMark): boolean {
  const included = listIn(query.tags);
  return (
    (included.length === 0 || included.some(tag => tags.includes(tag))) &&
    !listIn(query.excluded_tags).some(tag => tags.includes(tag))
  );
}

/** Descending; with a "-" before the name, ascending. */
const RANKS: Record<string, (marked: Marked, owner: Account) => number> = {
  added: ({mark}) => mark.since,
  release: ({movie}) => movie.released,
  length: ({movie}) => Number(movie.facts.length),
  svod: ({movie}, owner) => {
    const isThere = movie.platformIds.some(id => owner.services.has(id));
    return isThere ? 2 : Number(movie.platformIds.length > 0);
  },
};

function sorted(marked: Marked[], owner: Account, order: string): Marked[] {
  const name = order.replace('-', '');
  const rank = RANKS[name] ?? RANKS.added;
  const inOrder = name.startsWith('alpha')
    ? (one: Marked, other: Marked) => one.movie.title.localeCompare(other.movie.title)
    : byMost<Marked>(each => rank?.(each, owner) ?? 0);
  return marked.sort(order.startsWith('-') ? (one, other) => inOrder(other, one) : inOrder);
}

// Browsing

const popularMovies = (world: World): StoredMovie[] =>
  [...world.movies.values()].sort(byMost(({facts}) => Number(facts.followers)));

function browsed(call: Call, movies: StoredMovie[], size: number) {
  const viewer = viewerOf(call);
  const page = sliceOf(movies, numberIn(call.query.offset, 0), size);
  return {total: movies.length, movies: page.map(movie => foundMovie(movie, viewer))};
}

function similarTo(world: World, movie: StoredMovie, count: number): StoredMovie[] {
  const genres = movie.facts.genres ?? [];
  const likeness = ({facts}: StoredMovie) => genres.filter(genre => facts.genres?.includes(genre)).length;
  return popularMovies(world)
    .filter(other => other !== movie && likeness(other) > 0)
    .sort(byMost(likeness))
    .slice(0, count);
}
