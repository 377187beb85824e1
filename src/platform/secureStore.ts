import * as SecureStore from 'expo-secure-store';

/** What has been read or written since the start, because decrypting takes a moment. */
const known = new Map<string, string>();

/** The phone's encrypted store for secrets. Each call throws when the phone refuses it. */
export const secureStore = {
  getItem(key: string): string | null {
    const value = known.get(key) ?? SecureStore.getItem(key);
    // Nothing found may mean that the store is locked just now.
    if (value) known.set(key, value);
    return value;
  },
  setItem(key: string, value: string): void {
    SecureStore.setItem(key, value);
    known.set(key, value);
  },
  deleteItem(key: string): Promise<void> {
    known.delete(key);
    return SecureStore.deleteItemAsync(key);
  },
};
