import {keyValue} from '#/app/platform/keyValue';
import {secureStore} from '#/app/platform/secureStore';
import type {Account} from './entries';

/** What the system guards today lay among the other values once. */
const SECRETS = ['@TL_TOKEN', '@TL_PREVIOUS_TOKEN', '@TL_ACCOUNTS', '@AAC'];

/**
 * Takes over what earlier versions left on the device, so that an update signs nobody out. They also ended the names of
 * a second account's values with its token; now those end with the member's id.
 */
export function takeOverFormerSecrets() {
  for (const key of SECRETS) {
    const text = keyValue.get(key);
    if (text === null) continue;
    secureStore.set(key, key === '@TL_ACCOUNTS' ? withoutTokensInNames(text) : text);
    keyValue.remove(key);
  }
}

function withoutTokensInNames(text: string): string {
  const accounts = Object.entries(JSON.parse(text) as Record<string, Account>).map(([token, account]) => {
    if (!account.storageKey) return [token, account];
    const storageKey = `_${account.id}`;
    for (const key of keyValue.keys().filter(held => held.endsWith(account.storageKey))) {
      const name = key.slice(0, -account.storageKey.length);
      keyValue.set(name + storageKey, keyValue.get(key) ?? '');
      keyValue.remove(key);
    }
    return [token, {...account, storageKey}];
  });
  return JSON.stringify(Object.fromEntries(accounts));
}
