import {Hono} from 'hono';
import {byMost, sliceOf} from '../lookup';
import {matcher} from '../matching';
import {shortShow} from '../records/shows';
import {lastWorkOf} from '../routes/persons';
import type {StoredMovie, StoredPerson, StoredPost, StoredShow, World} from '../world';
import {categoryOf} from '../world/catalogue/posts';
import type {Env} from './env';

/** The hosted search engine: several searches in one request, each in a collection of documents. */
export const search = new Hono<Env>().post('/multi_search', async ({req, json, var: {world}}) => {
  if (!req.header('X-TYPESENSE-API-KEY') && !req.query('x-typesense-api-key')) {
    return json({message: 'Forbidden - a valid `x-typesense-api-key` header must be sent.'}, 401);
  }
  const {searches} = await req.json<{searches: Search[]}>();
  const perPage = Number(req.query('per_page') ?? 10);
  return json({results: searches.map(each => find(world, each, perPage))});
});

interface Search {
  collection: string;
  q: string;
  /** Fields, the most telling first. */
  query_by: string;
  sort_by?: string;
  /** One number for all fields, or one for each. */
  num_typos?: string;
  /** All, without it. */
  include_fields?: string;
}

interface Collection<T> {
  records: (world: World) => Iterable<T>;
  /** The fields that can be searched. */
  texts: (record: T) => Record<string, string | undefined>;
  rank: (record: T) => number;
  document: (world: World, record: T) => object;
}

function find(world: World, search: Search, perPage: number) {
  const collection = COLLECTIONS[search.collection] as Collection<unknown> | undefined;
  if (!collection) return {code: 404, error: 'Not found.'};
  const fields = search.query_by.split(',').map(field => field.trim());
  const slips = (search.num_typos ?? '2').split(',').map(Number);
  const matchers = slips.map(count => matcher(search.q, count));

  const hits = [...collection.records(world)].flatMap(record => {
    const texts = collection.texts(record);
    const scores = fields.map((field, index) => {
      const matches = matchers[index] ?? matchers[0];
      return Math.round((matches?.(texts[field] ?? '') ?? 0) * (1000 - index));
    });
    const match = Math.max(...scores);
    return match > 0 ? [{record, match, rank: collection.rank(record)}] : [];
  });
  const isByRank = !search.sort_by?.startsWith('_text_match');
  hits.sort(byMost(({match, rank}) => (isByRank ? rank * 10_000 + match : match * 1_000_000 + rank)));
  return {
    found: hits.length,
    page: 1,
    request_params: {collection_name: search.collection, per_page: perPage, q: search.q},
    hits: sliceOf(hits, 0, perPage).map(({record, match}) => ({
      document: pick(collection.document(world, record), search.include_fields),
      text_match: match,
    })),
  };
}

const pick = (document: object, fields?: string) =>
  fields
    ? Object.fromEntries(Object.entries(document).filter(([name]) => fields.split(',').includes(name)))
    : document;

const identified = (id: number) => ({id: String(id), objectID: String(id)});

const SHOWS: Collection<StoredShow> = {
  records: ({shows}) => shows.values(),
  texts: ({title, facts}) => ({title, title_en: title, alias: facts.original_title}),
  rank: ({facts}) => Number(facts.followers),
  document: (world, show) => ({
    ...shortShow(world, show),
    ...identified(show.id),
    title_en: show.title,
    alias: show.facts.original_title,
    following: Number(show.facts.followers),
  }),
};

const MOVIES: Collection<StoredMovie> = {
  records: ({movies}) => movies.values(),
  texts: ({title, facts: {other_title: other}}) => ({
    title,
    title_en: title,
    ...(other && {[`title_${other.language}`]: other.title}),
  }),
  rank: ({facts}) => Number(facts.followers),
  document: (_, movie) => ({
    ...MOVIES.texts(movie),
    ...identified(movie.id),
    poster: {original: movie.facts.poster},
    date: movie.facts.release_date,
    following: Number(movie.facts.followers),
  }),
};

const PERSONS: Collection<StoredPerson> = {
  records: ({persons}) => persons.values(),
  texts: ({facts}) => ({name: facts.name}),
  rank: ({roles, createdShowIds}) => roles.length + createdShowIds.length,
  document: (world, person) => {
    const {id, facts, roles, createdShowIds} = person;
    const last = lastWorkOf(world, person);
    return {
      ...identified(id),
      name: facts.name,
      picture: facts.picture,
      birthday: facts.birthday,
      deathday: facts.deathday,
      last: last?.show ?? last?.movie,
      showrunners: createdShowIds.length,
      shows: roles.filter(({showId}) => showId).length,
      movies: roles.filter(({movieId}) => movieId).length,
      popularity: PERSONS.rank(person),
    };
  },
};

const ARTICLES: Collection<StoredPost> = {
  records: ({posts}) => posts.values(),
  texts: ({title, excerpt}) => ({title, excerpt}),
  rank: ({views}) => views,
  document: (_, post) => ({
    ...identified(post.id),
    ...ARTICLES.texts(post),
    title: post.facts.title.rendered,
    picture_url: post.facts.jetpack_featured_media_url,
    date: Date.parse(post.facts.date) / 1000,
    categories: post.facts.categories.flatMap(id => categoryOf(id)?.slug ?? []),
  }),
};

const COLLECTIONS: Record<string, unknown> = {
  shows: SHOWS,
  movies: MOVIES,
  persons: PERSONS,
  articles: ARTICLES,
};
