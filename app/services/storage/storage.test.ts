/*
 * Puts raw text under literal keys, runs the storage code, then compares what AppStorage reads and
 * which keys remain. Part of that code runs as the module loads, so the tests of a start fill the
 * stores first and then load it in an isolated registry. The others share one instance and rely on
 * the hooks to empty it and restore the clock.
 */
import {keyValue} from '#/app/platform/keyValue';
import {secureStore} from '#/app/platform/secureStore';
import {AppStorage, clearStorage, dropLargeLists, writeLater, writeNow} from '.';
import {migrateSecrets} from './migration';

beforeEach(clearStorage);
afterEach(() => jest.useRealTimers());

// Moments in Paris, in winter: 07:05 there is 06:05Z.
test.each`
  question                   | asked                    | now                      | isDue
  ${'ratingFeatureCheck'}    | ${'2026-01-14 06:30:00'} | ${'2026-01-15T06:05:00'} | ${true}
  ${'ratingFeatureCheck'}    | ${'2026-01-14 23:00:00'} | ${'2026-01-15T05:55:00'} | ${false}
  ${'ratingFeatureCheck'}    | ${'2026-01-15 07:10:00'} | ${'2026-01-15T22:00:00'} | ${false}
  ${'ratingFeatureCheck'}    | ${'2026-01-14 07:10:00'} | ${'2026-01-15T06:10:00'} | ${true}
  ${'socioDemoModaleCheck'}  | ${'2026-01-02 09:00:00'} | ${'2026-01-15T10:59:00'} | ${false}
  ${'socioDemoModaleCheck'}  | ${'2026-01-02 09:00:00'} | ${'2026-01-15T11:01:00'} | ${true}
  ${'socioDemoModaleCheck'}  | ${'2026-01-03 12:01:00'} | ${'2026-01-15T11:01:00'} | ${false}
  ${'platformsFeatureCheck'} | ${'2026-01-01 12:00:00'} | ${'2026-01-30T11:00:00'} | ${true}
  ${'platformsFeatureCheck'} | ${'2026-01-01 12:00:00'} | ${'2026-01-21T11:00:00'} | ${false}
  ${'platformsFeatureCheck'} | ${'2027-01-01 12:00:00'} | ${'2026-01-21T11:00:00'} | ${true}
`('$question asked at $asked is due at $now: $isDue', ({question, asked, now, isDue}) => {
  const key = {
    ratingFeatureCheck: '@RATING_FEATURE_CHECK',
    socioDemoModaleCheck: '@SOCIO_DEMO_MODALE_CHECK',
    platformsFeatureCheck: '@PLATFORMS_FEATURE_CHECK',
  }[question as 'ratingFeatureCheck'];
  const entry = AppStorage[question as 'ratingFeatureCheck'];
  // The clock is set in UTC, while `asked` is Paris time. Asked on 3 January at 12:01, a question
  // is exactly 12 days old at 11:01Z and not yet due; one from the 2nd is 13 days old, but waits
  // until noon has passed.
  jest.useFakeTimers({now: new Date(`${now}Z`)});
  keyValue.set(key, asked);
  expect(entry.get()).toBe(isDue);
  entry.set();
  expect(entry.get()).toBe(false);
});

// Member 2 is listed twice. The account in use stays, even if it comes first; with member 1 signed
// in, the last one listed does.
test.each([
  ['token-b', 'token-b', 'of token-b'],
  ['token-a', 'token-c', 'of token-c'],
])(
  'an update with %s in use removes tokens from the keys, and lists each member once',
  (token, left, kept) => {
    keyValue.set('@TL_TOKEN', token);
    keyValue.set(
      '@TL_ACCOUNTS',
      JSON.stringify({
        'token-a': {id: 1, login: 'a', storageKey: ''},
        // Signed in twice
        'token-b': {id: 2, login: 'b', storageKey: 'token-b'},
        'token-c': {id: 2, login: 'b', storageKey: 'token-c'},
      }),
    );
    for (const suffix of ['token-b', 'token-c']) keyValue.set(`@TL_FILTER${suffix}`, `of ${suffix}`);
    migrateSecrets();
    expect(AppStorage.accounts.get()).toEqual({
      'token-a': {id: 1, login: 'a', storageKey: ''},
      [left]: {id: 2, login: 'b', storageKey: '_2'},
    });
    // The full list also shows that the token and the accounts have left the plain store, and that
    // the dropped account's value is deleted, not moved over the other's.
    expect(keyValue.keys().map(key => [key, keyValue.get(key)])).toEqual([['@TL_FILTER_2', kept]]);
    expect(secureStore.get('@TL_TOKEN')).toBe(token);
  },
);

test.each([
  ['installed anew begins signed out', null, null],
  ['that starts again finds who is signed in', '@TL_VERSION', 'token'],
  ['with damaged accounts finds them too', '@TL_ACCOUNTS', 'token'],
])('an app %s', (_, keptKey, token) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.isolateModules(() => {
    // The system keeps secrets beyond the app.
    require('#/app/platform/secureStore').secureStore.set('@TL_TOKEN', 'token');
    if (keptKey) require('#/app/platform/keyValue').keyValue.set(keptKey, '[null]');
    expect(require('.').AppStorage.token.get()).toBe(token);
  });
});

test('a phone that can use its secrets no more starts all the same, and loses none that it has yet to take', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const broken = () => {
    throw new Error('No key');
  };
  const values = new Map([
    ['@TL_VERSION', '"1.0.0"'],
    ['@TL_TOKEN', 'token'],
  ]);
  const start = (isBroken: boolean) =>
    jest.isolateModules(() => {
      const platform = require('#/app/platform/keyValue').keyValue;
      for (const [key, value] of values) platform.set(key, value);
      const {secureStore: store} = require('#/app/platform/secureStore');
      // Must come before the storage module loads, since its migration writes secrets at once. The
      // failed write leaves the token in memory for this run and in the plain store for the next.
      if (isBroken) for (const name of ['get', 'set', 'remove']) store[name] = broken;
      const {AppStorage: storage} = require('.');
      expect([storage.token.get(), storage.accounts.get()]).toEqual(['token', null]);
      values.clear();
      for (const key of platform.keys()) values.set(key, platform.get(key));
    });
  start(true);
  expect(values.get('@TL_TOKEN')).toBe('token');
  start(false);
  expect(values.get('@TL_TOKEN')).toBeUndefined();
});

test('a list that is too large goes alone, and a setting stays', () => {
  // Each é takes two bytes in UTF-8: 1,900,000 bytes, divided by 1024 twice, give the 1.8 logged
  // below. Counting characters would give 0.9.
  const long = 'é'.repeat(950_000);
  AppStorage.discoverShows.set([{id: 1, title: 'Kept'}], '_2');
  for (const key of ['@TL_STORAGE_AGENDA_2', '@TL_FILTER_2']) keyValue.set(key, long);
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  dropLargeLists();
  expect(keyValue.keys()).toEqual(['@TL_STORAGE_DISCOVER_SHOWS_2', '@TL_FILTER_2']);
  expect(warn).toHaveBeenCalledWith('[ERROR]', '[STORAGE] key => @TL_STORAGE_AGENDA size => 1.8 Mb');
});

test('what can’t be written holds up nothing else when the app is left', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Scheduled first, so it also runs first, and its error must be caught for the login to be
  // written.
  writeLater(() => {
    throw new Error('A damaged record');
  }, 1000)();
  writeLater(() => AppStorage.login.set('ada'), 1000)();
  writeNow();
  expect(AppStorage.login.get()).toBe('ada');
});
