/** One of several searches in the same request, in the engine's own words. */
export interface Query {
  collection: string;
  q: string;
  query_by: string;
  query_by_weights?: string;
  sort_by: string;
  num_typos: string;
  /** What comes back of each document. The whole would be ten times as much. */
  include_fields: string;
}

interface Languages {
  /** In which the member wants titles, or "original". */
  content: string;
  /** Of the interface. */
  own: string;
}

const TRANSLATED = ['fr', 'de', 'es', 'en', 'pt', 'it', 'nl', 'pl'];
const OF_TITLES = [
  'title',
  ...TRANSLATED.map(language => `title_${language}`),
  'poster',
  'svods',
  'platforms',
];
const OF_PERSONS = [
  'name',
  'poster',
  'picture',
  'birthday',
  'deathday',
  'last',
  'showrunners',
  'shows',
  'movies',
];
/** Documents have their id in either field. */
const fields = (...names: string[]) => [...new Set(['id', 'objectID', ...names])].join(',');

/** The names that are looked through, the likeliest first. English ones count for everybody. */
function namesIn({content, own}: Languages, others: string[] = []): string[] {
  const first = TRANSLATED.includes(content) ? [`title_${content}`, 'title'] : ['title', `title_${own}`];
  return [...new Set([...first, ...others, 'title_en'])];
}

/** A title is found by its exact letters, since short names are all alike. */
const forTitles = (collection: string, q: string, names: string[]): Query => ({
  collection,
  q,
  query_by: names.join(','),
  sort_by: '_text_match:desc,following:desc',
  num_typos: names.map(() => '0').join(','),
  include_fields: fields(...names, ...OF_TITLES),
});

export const queries = {
  shows: (text: string, languages: Languages) => forTitles('shows', text, namesIn(languages, ['alias'])),
  movies: (text: string, languages: Languages) => forTitles('movies', text, namesIn(languages)),
  articles: (text: string): Query => ({
    collection: 'articles',
    q: text,
    query_by: 'title, excerpt',
    query_by_weights: '2, 1',
    sort_by: '_text_match:desc',
    num_typos: '1, 1',
    include_fields: fields('title', 'picture_url', 'date', 'categories'),
  }),
  persons: (text: string): Query => ({
    collection: 'persons',
    q: text,
    query_by: 'name',
    query_by_weights: '2',
    sort_by: 'popularity:desc,_text_match:desc',
    num_typos: '1',
    include_fields: fields(...OF_PERSONS),
  }),
};
