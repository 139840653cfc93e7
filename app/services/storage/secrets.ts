import {keyValue} from '#/app/platform/keyValue';
import {secureStore} from '#/app/platform/secureStore';
import type {SecureStore} from '#/app/platform/secureStore/types';
import {ErrorLogger} from '#/app/services/logger';

/** What the phone refused to keep: it lasts for this run. Empty where something was to be removed. */
const unkept = new Map<string, string>();

/**
 * The system's secure storage, as it is on all phones. Some can't decrypt their secrets any more, or encrypt new ones.
 * Their members sign in again, and the app goes on.
 */
export const secrets: SecureStore = {
  get(key) {
    const value = unkept.get(key);
    if (value !== undefined) return value || null;
    try {
      return secureStore.get(key);
    } catch (error) {
      ErrorLogger.error(error);
      return null;
    }
  },
  set(key, value) {
    try {
      secureStore.set(key, value);
      unkept.delete(key);
      // An earlier version kept it in the clear.
      keyValue.remove(key);
    } catch (error) {
      unkept.set(key, value);
      ErrorLogger.error(error);
    }
  },
  remove(key) {
    keyValue.remove(key);
    try {
      secureStore.remove(key);
      unkept.delete(key);
    } catch (error) {
      unkept.set(key, '');
      ErrorLogger.error(error);
    }
  },
};

/** Whether the next run will know who is signed in now. */
export const areSecretsKept = () => unkept.size === 0;
