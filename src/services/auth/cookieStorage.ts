import { secureStore } from '@/platform/secureStore';
import { keyValueStore } from '@/platform/storage';

/** Earlier versions kept what the secure store refused in the open; such copies are read but no longer written. */
const OLD_COPY = 'secure_fallback_';

/** Values that the secure store refused: they last until the app ends. */
const unsaved = new Map<string, string>();

/** Where the sign-in client keeps its cookie record. */
export const cookieStorage = {
  getItem: (key: string): string | null =>
    unsaved.get(key) ?? keyValueStore.getString(OLD_COPY + key) ?? secureStore.getItem(key),
  setItem(key: string, value: string): void {
    try {
      secureStore.setItem(key, value);
      unsaved.delete(key);
    } catch (error) {
      console.warn('[Auth] The secure store refused a value:', error);
      unsaved.set(key, value);
    }
    keyValueStore.delete(OLD_COPY + key);
  },
};
