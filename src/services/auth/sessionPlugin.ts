import { expoClient } from '@better-auth/expo/client';
import { cookieStorage } from './cookieStorage';

/** Carries the session as a cookie that the app stores and sends itself. */
export const sessionPlugin = () =>
  expoClient({
    scheme: 'corvanta',
    storagePrefix: 'corvanta_auth',
    storage: {
      ...cookieStorage,
      getItemAsync: async (key: string) => cookieStorage.getItem(key),
      setItemAsync: async (key: string, value: string) => cookieStorage.setItem(key, value),
    },
    disableCache: true,
  });
