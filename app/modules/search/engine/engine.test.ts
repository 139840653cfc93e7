/*
 * Checks the parts of the engine that work without a request: which fields a query looks through,
 * how exact names move to the front, and how raw documents become titles and articles.
 */
import {exactFirst} from './ask';
import {type Document, readArticle, readTitle} from './documents';
import {queries} from './queries';

// A language without translated titles, such as "pt-br", is treated like "original": the plain
// title leads and the reader's own language follows. Repeated fields fall out, so "en" has
// `title_en` just once.
test.each([
  ['fr', 'de', 'title_fr,title,alias,title_en'],
  ['en', 'fr', 'title_en,title,alias'],
  ['original', 'fr', 'title,title_fr,alias,title_en'],
  ['original', 'en', 'title,title_en,alias'],
  ['pt-br', 'pt-br', 'title,title_pt-br,alias,title_en'],
])('titles wanted in "%s" by someone who reads "%s"', (content, own, fields) => {
  const shows = queries.shows('dark', {content, own});
  expect(shows.query_by).toBe(fields);
  // The engine takes one typo count for each field, so both lists must be equally long.
  expect(shows.num_typos.split(',')).toHaveLength(fields.split(',').length);
  expect(queries.movies('dark', {content, own}).query_by).toBe(fields.replace(',alias', ''));
});

test('what is called just so comes first, in whichever language', () => {
  const documents: Document[] = [
    {id: 1, title: 'Dark Matter', alias: 'Dark'},
    {id: 2, title: 'Finsternis', title_en: 'Dark'},
    {id: 3, title: 'DARK'},
  ];
  // Document 1 matches exactly only in its alias, which does not count as a title. The other two
  // keep their order.
  expect(exactFirst(documents, 'dark').map(({id}) => id)).toEqual([2, 3, 1]);
  const summer = {id: 4, title: 'L&#8217;été'};
  expect(exactFirst([...documents, summer], 'l’été')[0]).toBe(summer);
});

test('posters and platforms come in several forms', () => {
  const read = (fields: object) =>
    readTitle({id: '7', title: 'Dark', ...fields}, {language: 'fr', country: 'de'});
  // `objectID` wins over `id`, and its text becomes a number.
  expect(read({objectID: '8', title_fr: 'Noir'})).toMatchObject({id: 8, title: 'Dark', name: 'Noir'});
  expect(read({poster: 'a'}).poster).toBe('a');
  expect(read({poster: {fr: 'f', original: 'o'}}).poster).toBe('f');
  expect(read({poster: {de: 'd', original: 'o'}}).poster).toBe('o');
  // Another language's poster is not used as a substitute.
  expect(read({poster: {de: 'd'}}).poster).toBeUndefined();

  const platforms = {svods: [{id: 3}]};
  expect(read({svods: {de: [{id: 1}], fr: [{id: 2}]}, platforms}).platform?.id).toBe(1);
  expect(read({svods: {fr: [{id: 2}]}, platforms}).platform?.id).toBe(3);
  expect(read({svods: [{id: 4}]}).platform?.id).toBe(4);
  // An entry that is no list is passed over, and so is the null.
  expect(read({svods: {de: {id: 5}}, platforms: {svods: [null, {id: 6}]}}).platform?.id).toBe(6);
});

test('an article is found without the markup of its title', () => {
  expect(readArticle({id: 7, title: 'L&#8217;hiver <em>en mer</em>'}).title).toBe('L’hiver en mer');
});
