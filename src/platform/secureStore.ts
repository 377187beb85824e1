import * as SecureStore from 'expo-secure-store';

/** The phone's encrypted store for secrets. Each call throws when the phone refuses it. */
export const secureStore = {
  getItem: (key: string): string | null => SecureStore.getItem(key),
  setItem: (key: string, value: string): void => SecureStore.setItem(key, value),
  deleteItem: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
