/*
 * Runs `takeOver` twice against a former storage made of a map, where two values at first refuse
 * to be read. The first run copies what it can and notes what is left; the second one finds these
 * two readable, but one has a newer value by then.
 */
import {formerStore} from '#/app/platform/formerStore';
import {keyValue} from '#/app/platform/keyValue';
import {secrets} from './secrets';
import {isLeftInFormerStorage, takeOver} from './takeOver';

test('what cannot be read stays for the next start, and never takes the place of something newer', async () => {
  const texts = new Map([
    ['@TL_TOKEN', 'old'],
    ['@TL_LOCALE', 'fr'],
    ['@TL_STORAGE_AGENDA', 'long'],
    ['AMP_unsent', '[]'],
  ]);
  const unreadable = new Set(['@TL_TOKEN', '@TL_STORAGE_AGENDA']);
  Object.assign(formerStore, {
    keys: async () => [...texts.keys()],
    get: (key: string) =>
      unreadable.has(key) ? Promise.reject(new Error('Row too big')) : Promise.resolve(texts.get(key)),
    remove: async (key: string) => void texts.delete(key),
  });

  expect(isLeftInFormerStorage()).toBe(true);
  await takeOver();
  expect(keyValue.get('@TL_LOCALE')).toBe('fr');
  expect([...texts.keys()]).toEqual(['@TL_TOKEN', '@TL_STORAGE_AGENDA', 'AMP_unsent']);

  // The member has signed in again meanwhile, and chosen the phone's language.
  secrets.set('@TL_TOKEN', 'new');
  keyValue.remove('@TL_LOCALE');
  unreadable.clear();
  expect(isLeftInFormerStorage()).toBe(true);
  await takeOver();
  // The locale stays removed: its former copy went in the first run, and the second goes by the
  // noted keys alone.
  expect(keyValue.keys()).toEqual(['@TL_STORAGE_AGENDA']);
  expect([secrets.get('@TL_TOKEN'), [...texts.keys()]]).toEqual(['new', ['AMP_unsent']]);
  expect(isLeftInFormerStorage()).toBe(false);
});
