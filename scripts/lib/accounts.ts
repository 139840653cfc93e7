import {createHash} from 'node:crypto';
import type {Page} from '@playwright/test';
import {version} from '#/package.json';

/** The app's storage, by key, after these members have signed in. The first one is the current account. */
export async function keptAccounts(service: typeof fetch, logins: string[]): Promise<Record<string, string>> {
  const password = createHash('md5').update('Popcorn!24').digest('hex');
  const headers = {'X-Tellvantis-Key': 'tests', 'X-Tellvantis-Version': '3.0'};
  const kept: [token: string, account: object][] = [];
  for (const login of logins) {
    const query = new URLSearchParams({login, password});
    const answer = await service(`http://service/members/auth?${query}`, {method: 'POST', headers});
    const {token, user} = await answer.json();
    kept.push([token, {...user, id: Number(user.id), storageKey: kept.length > 0 ? `_${user.id}` : ''}]);
  }
  const [token] = kept[0] ?? [];
  if (!token) return {};
  return {
    // Otherwise each start would count as the first after an update.
    'app/@TL_VERSION': JSON.stringify(version),
    // They know that they will be asked what they thought.
    'app/persist:root': JSON.stringify({visited: JSON.stringify({RatingEpisodes: true, SocioDemo: true})}),
    'secure/@TL_TOKEN': token,
    'secure/@TL_ACCOUNTS': JSON.stringify(Object.fromEntries(kept)),
    'app/@TL_LL': logins.at(-1) ?? '',
  };
}

/**
 * Puts the app's storage into the page, where it runs before the app. After a restart of the app, its own storage
 * stays.
 */
export function leaveOnPhone(kept: Record<string, string>) {
  // Videos stand in frames, which may not keep anything.
  if (parent !== window || localStorage.length > 0) return;
  for (const [key, text] of Object.entries(kept)) localStorage.setItem(key, text);
}

/** What the app has kept of a screen, which the plain app draws too. */
export async function keptOf(page: Page, screen: keyof typeof entries): Promise<Record<string, string>> {
  const found = await page.waitForFunction(keys => {
    const texts = keys.map(key => localStorage.getItem(key));
    return texts.every(Boolean) && texts;
  }, entries[screen]);
  const texts = (await found.jsonValue()) || [];
  return Object.fromEntries(entries[screen].map((key, index) => [key, texts[index] ?? '']));
}
const entries = {
  toWatch: ['app/@TL_STORAGE_EPISODES_TO_SEE'],
  home: ['app/persist:root', 'app/@TL_STORAGE_HOME_POSTS'],
};
