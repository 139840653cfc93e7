import {readdirSync} from 'node:fs';
import {en, type Table, type TranslationKey} from './en';
import {radioProgrammes} from './shared';

const keys = Object.keys(en) as (keyof typeof en)[];
const tables = readdirSync(__dirname)
  .flatMap(file => file.match(/^(\w+)\.ts$/)?.[1] ?? [])
  .filter(name => name !== 'shared')
  .map((name): [string, Table] => [name, require(`./${name}`)[name]]);
const translations = tables.filter(([name]) => name !== 'en');

/** The service's own wording stays, slips included: a correction here is a change there. */
test.each<[string, TranslationKey, string]>([
  ['en', 'Modal.login.title', 'Authentification error'],
  ['en', 'TVTime.unsync.alert', 'You are not sync with TV Time anymore.'],
  ['de', 'Feed.delete.action2', 'geloscht'],
  ['fr', 'Episode.watched', '\u00a0\u00a0Vu\u00a0\u00a0'],
  ['fr', 'Modal.userData.update.success.title', 'Vos informations personnelles ont bien été mis à jour.'],
  ['es', 'Settings.logout.title1', 'Deconectarse de @{0}'],
  ['pt', 'Modal.add.friend.title', 'Adicionar {0}'],
  ['ptBr', 'Filters.shows.last_seen', 'Ùltimos episódios assistidos{0}'],
])('%s keeps the wording of %s', (name, key, text) => {
  expect(new Map(tables).get(name)?.[key]).toBe(text);
});

test('every language has the placeholders of English, in their order', () => {
  // Some languages name the service here, instead of the store that the screen passes in.
  const free = new Set<string>(['Settings.feedback.title']);
  const placeholders = (text: string) => (text.match(/\{\d\}/g) ?? []).join('');

  const wrong = translations.flatMap(([name, table]) =>
    keys
      .filter(key => !free.has(key) && placeholders(table[key]) !== placeholders(en[key]))
      .map(key => `${name} ${key}: ${table[key]}`),
  );
  expect(wrong).toEqual([]);
});

test('texts that screens join have their space on the same side in every language', () => {
  const edges = (text: string) => [/^[ \u00a0]/.test(text), /[ \u00a0]$/.test(text)].join();
  const joined = keys.filter(
    key => edges(en[key]) !== 'false,false' && key !== 'Modal.settings.logout.title2',
  );
  // German writes its friends lines as whole sentences, without the word before them.
  const alone = (name: string, key: string) => name === 'de' && /\.friends\./.test(key);

  const wrong = translations.flatMap(([name, table]) =>
    joined
      .filter(key => !alone(name, key) && edges(table[key]) !== edges(en[key]))
      .map(key => `${name} ${key}: "${table[key]}"`),
  );
  expect(wrong).toEqual([]);
});

test.each(tables)('%s has one space between the halves of the question before signing out', (_, table) => {
  const blankBefore = / \{0\}$/.test(table['Modal.settings.logout.title1']);
  const blankAfter = /^ /.test(table['Modal.settings.logout.title2']);
  expect(blankBefore).not.toBe(blankAfter);
});

test.each(tables)('%s has a label for buttons that leave out the name', (_, table) => {
  for (const key of [
    'Modal.profile.block.title',
    'Modal.profile.unblock.title',
    'Settings.logout.title1',
  ] as const) {
    expect(table[key]).toMatch(/^(\S.* @\{0\}|@\{0\} \S.*)$/);
  }
});

test('no text is left in English by mistake', () => {
  /** Names, units and figures. */
  const everywhere = [
    ...Object.values(radioProgrammes),
    ...['TellvantisEN', 'TheMovieDB', 'TheTVDB', 'Showrunner', 'Blog', 'XP', 'OK', '★', ''],
    ...['d', 'h', 'w', 'y', 'min', 'ep.', '{0} bytes', '{0} Kb', '{0} Mb', '{0} Gb'],
    ...['- 20 min', '20-30 min', '30-40 min', '40-50 min', '50-60 min', '+ 60 min'],
  ];
  /** Words that a language shares with English, and quoted ones. */
  const shared: Record<string, string[]> = {
    de: [
      'Account',
      'Details',
      'Episode',
      'Genre',
      'Genres',
      'Live',
      'Original',
      'Pause',
      'Position',
      'Status',
      'Tags',
      'Version',
      'Videos',
      'banner',
    ],
    es: ['Actor', 'Casting', 'Director', 'Error', 'General', 'No', 'Original', 'Videos'],
    fr: [
      'Animations',
      'Badges',
      'Casting',
      'Confirmation',
      'Genre',
      'Genres',
      'Messages',
      'Notifications',
      'Options',
      'Pause',
      'Photos',
      'Position',
      'Services',
      'Tags',
      'Version',
      'badge',
      'badges',
      'minute',
      'minutes',
      'vote',
      'votes',
    ],
    it: ['Account', 'Browser', 'Display', 'Home', 'In', 'No', 'Password', 'Reset', 'Transgender', 'badge'],
    nl: [
      'Account',
      'Badges',
      'Display',
      'Filters',
      'Genre',
      'Genres',
      'In',
      'Later',
      'Live',
      'Man',
      'Platform',
      'Reset',
      'Status',
      'Student',
      'Tags',
      'Transgender',
      'badge',
      'badges',
      'banner',
      'per week',
      'week',
    ],
    pl: ['Status'],
    pt: ['Original', 'Popular'],
    ptBr: ['Original', 'Status'],
  };

  const wrong = translations.flatMap(([name, table]) => {
    const allowed = new Set([...everywhere, ...(shared[name] ?? [])]);
    return keys
      .filter(key => table[key] === en[key] && !allowed.has(en[key]))
      .map(key => `${name} ${key}: ${en[key]}`);
  });
  expect(wrong).toEqual([]);
});
