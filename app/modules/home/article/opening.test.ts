/*
 * Checks how the slugs of shows are cut out of an article's markup, and which texts give a podcast
 * a time to start at.
 */
import {DeviceConfig} from '#/app/services/deviceConfig';
import {showsIn} from './opening';
import {readTimecode} from './podcasts';

test('an article counts once for each show whose page it links to', () => {
  const link = (slug: string) => `<a href="${DeviceConfig.getSiteHost()}/serie/${slug}">A show</a>`;
  // A query or a further path ends a slug, so "dark/saison-2" is "dark" once more.
  const html = ['dark', 'glass-orchard?utm_source=blog', 'dark', 'dark/saison-2'].map(link).join();
  expect([...showsIn(html)]).toEqual(['dark', 'glass-orchard']);
});

test.each([
  ['12:30', 750],
  [' 01:30 ', 90],
  ['00:00', undefined],
  ['5', undefined],
  ['1:02:03', undefined],
  [undefined, undefined],
])('a podcast with the time %j starts at second %s', (text, second) => {
  // "00:00" adds up to 0, which `readTimecode` turns into undefined.
  expect(readTimecode(text)).toBe(second);
});
