import {formerStore} from '#/app/platform/formerStore';
import {keyValue} from '#/app/platform/keyValue';
import {secrets} from './secrets';

/** Holds the keys that are still in the former storage. None if not even those could be read. */
const LEFT = '@TL_LEFT_IN_FORMER_STORAGE';

/** Analytics keeps things there too. */
const isOurs = (key: string) => /^(@|persist:|VQ:|DEEPLINK_RESTART$)/.test(key);
const isSecret = (key: string) => /^@(AAC|TL_TOKEN|TL_PREVIOUS_TOKEN|TL_ACCOUNTS)$/.test(key);
const isLarge = (key: string) => /^(persist:|@TL_(STORAGE|MEMBER|TIMELINE)_)/.test(key);

/** Whether `takeOver` must come before the app: at its very first start, and while something is left. */
export const isLeftInFormerStorage = () => keyValue.keys().length === 0 || keyValue.get(LEFT) !== null;

/**
 * Takes over what the first versions of this app kept in React Native's own storage. It ends before anything else reads
 * what is stored. What can't be copied stays for the next start: some Android phones can't read values above 2 MB.
 */
export async function takeOver(): Promise<void> {
  const known: string[] = JSON.parse(keyValue.get(LEFT) ?? '[]');
  const keys = known.length > 0 ? known : await formerStore.keys().catch(() => null);
  const left = new Set(
    keys?.filter(isOurs).sort((one, other) => Number(isLarge(one)) - Number(isLarge(other))),
  );
  const noteLeft = () => keyValue.set(LEFT, JSON.stringify([...left]));

  // The app may be closed in the middle of it.
  if (left.size > 0) noteLeft();
  for (const key of left) if (await copy(key)) left.delete(key);
  if (left.size > 0 || !keys) noteLeft();
  else keyValue.remove(LEFT);
}

/** Resolves with whether the value is where the app looks for it, or a newer one. */
async function copy(key: string): Promise<boolean> {
  try {
    const isNewer = keyValue.get(key) !== null || (isSecret(key) && secrets.get(key) !== null);
    const text = isNewer ? null : await formerStore.get(key);
    if (text !== null) keyValue.set(key, text);
    if (text !== null && keyValue.get(key) === null) return false; // the device is full
    await formerStore.remove(key).catch(() => undefined);
    return true;
  } catch {
    return false;
  }
}
