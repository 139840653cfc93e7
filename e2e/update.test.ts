import {tokenOf} from '#/service/world/members';
import {expect, test} from './test';

const [ada, ben, nora] = ['ada', 'ben', 'nora'].map(tokenOf);
const account = (login: string, id: number, storageKey = '') => ({login, id, storageKey});

/**
 * The phone of three members, on which version 2 ran last, with ben signed in. It kept secrets in the clear, and ended
 * keys with a member's token. This one never got as far as the storage that later versions have.
 */
const kept = {
  '@TL_VERSION': '"2.21.2"',
  '@TL_TOKEN': ben,
  '@TL_ACCOUNTS': JSON.stringify({
    [`${ada}`]: account('ada', 101),
    'refused meanwhile': account('ben', 102, 'refused meanwhile'),
    [`${ben}`]: account('ben', 102, ben),
    [`${nora}`]: account('nora', 103, nora),
  }),
  DEEPLINK_RESTART: '"reload"',
  'persist:root': JSON.stringify({visited: '{"SocioDemo":true,"RatingEpisodes":true}', _persist: '{}'}),
  [`@TL_STORAGE_USER_INFOS${ben}`]: '{"id":102,"login":"ben","stats":{"shows":45}}',
  [`@TL_FILTER${ben}`]: '{"profile":{"FILTER_TAB_ORDER":"FILTER_TAB_EPISODES"}}',
  [`@TL_FILTER${nora}`]: '{"profile":{"FILTER_TAB_ORDER":"FILTER_TAB_PROFILE"}}',
  [`@TL_STORAGE_RECENT_SEARCH${ben}`]: '["lighthouse"]',
  [`@TL_STORAGE_AGENDA${ben}`]: '{"days":null,"isDataEmpty":false}',
  [`@TL_STORAGE_EPISODES_TO_SEE${ben}`]: JSON.stringify({
    episodes: [
      {
        id: 9001,
        title: 'Ashore',
        code: 'S01E02',
        season: 1,
        episode: 2,
        subtitles: [],
        show: {id: 900, title: 'The Last Ferry', remaining: 1, progress: 50},
      },
    ],
    orderedShowIds: [900],
    page: 1,
  }),
  AMP_unsent: '[]',
};

test('an update finds accounts, settings and lists as the first version left them', async ({page, open}) => {
  await page.addInitScript(texts => {
    if (parent !== window || localStorage.length > 0) return;
    for (const [key, text] of Object.entries(texts)) localStorage.setItem(`former/${key}`, text ?? '');
  }, kept);
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', {get: () => false}));
  await open({link: 'tellvantis://notifications'});
  await page.getByRole('button', {name: 'No Internet connection'}).click();
  await page.getByRole('button', {name: /^New update!/}).click();
  await page.getByRole('button', {name: 'Back', exact: true}).click();

  await page.getByRole('tab', {name: 'To watch'}).click();
  await expect(page.getByRole('checkbox', {name: /The Last Ferry S01E02/})).toBeVisible();
  await page.getByRole('tab', {name: 'Calendar'}).click();
  await expect(page.getByText('March 2026')).toBeVisible();
  await page.evaluate(() => tellvantis.goOnline());
  await page.getByRole('button', {name: /^Search/}).click();
  await page.getByRole('textbox').click();
  await expect(page.getByText('lighthouse')).toBeVisible();
  await page.getByRole('button', {name: 'Back', exact: true}).click();

  await page.getByRole('tab', {name: 'Profile'}).click();
  await page.getByRole('button', {name: /ben/}).first().click();
  await page.getByText('nora').click();
  // Hers to begin with
  await expect(page.getByRole('tab', {name: 'Profile'})).toHaveAttribute('aria-selected', 'true');

  const stored = await page.evaluate(() => Object.entries(localStorage));
  expect(stored.filter(([key]) => key.startsWith('former/'))).toEqual([['former/AMP_unsent', '[]']]);
  expect(JSON.stringify(stored.filter(([key]) => !key.startsWith('secure/')))).not.toContain(ben);
});
