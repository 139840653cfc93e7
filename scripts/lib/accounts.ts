import {createHash} from 'node:crypto';
import {version} from '#/package.json';

/** What the app keeps on a phone, by key, once these members have signed in one after the other: the first is now. */
export async function keptAccounts(service: typeof fetch, logins: string[]): Promise<Record<string, string>> {
  const password = createHash('md5').update('Popcorn!24').digest('hex');
  const headers = {'X-Tellvantis-Key': 'tests', 'X-Tellvantis-Version': '3.0'};
  const kept: [token: string, account: object][] = [];
  for (const login of logins) {
    const query = new URLSearchParams({login, password});
    const answer = await service(`http://service/members/auth?${query}`, {method: 'POST', headers});
    const {token, user} = await answer.json();
    kept.push([token, {...user, storageKey: kept.length > 0 ? `_${user.id}` : ''}]);
  }
  const [token] = kept[0] ?? [];
  if (!token) return {};
  return {
    // Else each start would be the first after an update.
    'app/@TL_VERSION': JSON.stringify(version),
    'secure/@TL_TOKEN': token,
    'secure/@TL_ACCOUNTS': JSON.stringify(Object.fromEntries(kept)),
    'app/@TL_LL': logins.at(-1) ?? '',
  };
}

/** For a page of the browser, before the app runs. Its own restarts find what it has written since. */
export function leaveOnPhone(kept: Record<string, string>) {
  if (localStorage.length > 0) return;
  for (const [key, text] of Object.entries(kept)) localStorage.setItem(key, text);
}
