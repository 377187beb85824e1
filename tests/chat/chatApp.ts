import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { io } from 'socket.io-client';
import type { TestServer } from '../../server/testServer';
import { buildApp, type World } from '../chaos/buildApp';
import { Disk, phoneStores } from '../chaos/disk';

type ChatApp = typeof import('./app');

let build: Promise<(world: World) => ChatApp> | undefined;

/** A phone on which the app's chat runs, signed in and connected to a really started service. */
export async function startChatApp(server: TestServer): Promise<ChatApp & { account: { token: string } }> {
  build ??= buildApp<ChatApp>('phone', fileURLToPath(new URL('./app.ts', import.meta.url)));
  const account = await server.seed();
  const [name = '', value] = account.cookie.split(/=(.*)/s);
  const disk = new Disk();
  disk.part('secrets').set('corvanta_auth_cookie', JSON.stringify({ [name]: { value, expires: null } }));
  const silent = () => {};
  const start = await build;
  const app = start({
    clearInterval,
    clearTimeout,
    // They don't keep the test from ending.
    setInterval: (task: () => void, ms: number) => setInterval(task, ms).unref(),
    setTimeout: (task: () => void, ms: number) => setTimeout(task, ms).unref(),
    console: { ...console, log: silent, info: silent, warn: silent, error: silent },
    Date,
    fetch,
    FormData,
    indexedDB: undefined,
    Math,
    navigator: undefined,
    performance,
    process: { env: { EXPO_PUBLIC_API_URL: server.url } },
    window: undefined,
    nativeModules: {
      ...phoneStores(disk, { goesOn: () => true } as never),
      'react-native': {
        Platform: { OS: 'android' },
        AppState: { currentState: 'active', addEventListener: () => ({ remove: silent }) },
      },
      'expo-network': {
        addNetworkStateListener: () => ({ remove: silent }),
        getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
      },
      'socket.io-client': { io },
      'expo-linking': { createURL: () => 'corvanta://' },
      'expo-localization': { getLocales: () => [{ languageCode: 'en' }] },
    },
  });
  void app.start();
  while (!app.isReady()) await sleep(20);
  return { ...app, account };
}
