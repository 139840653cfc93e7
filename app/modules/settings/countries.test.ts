/*
 * Checks the order of the countries in two languages, with names that start with accented letters.
 */
import {setLanguage} from '#/app/i18n';
import {sortCountries} from './countries';

// Łotwa is compared as "lotwa", so it comes between Litwa and Luksemburg.
test.each([
  ['pl', ['Japonia', 'Litwa', 'Łotwa', 'Luksemburg']],
  ['fr', ['Japon', 'Équateur', 'Espagne', 'États-Unis']],
])('in %s, accents change no order, and the own country is first: %j', (language, expected) => {
  setLanguage(language);
  const names = sortCountries('jp').map(({text}) => text);
  expect(names[0]).toBe(expected[0]);
  expect(names.filter(name => expected.includes(name))).toEqual(expected);
});
