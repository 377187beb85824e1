import { networkInterfaces } from 'node:os';
import { bin, start } from './lib.mjs';

/** Starts the service for an app that Expo builds and serves, and answers the settings that lead the app to it. */
export function startLocalService(expoOptions) {
  // A phone reaches the service by this machine's own address; a browser takes the same one.
  const address =
    process.env.HOST ??
    Object.values(networkInterfaces())
      .flat()
      .find((entry) => entry?.family === 'IPv4' && !entry.internal)?.address ??
    'localhost';
  const port = process.env.PORT ?? '4000';
  const [, appPort = '8081'] = /(?:--port|-p)[ =](\d+)/.exec(expoOptions.join(' ')) ?? [];
  start([bin('tsx'), 'watch', 'server/main.ts'], {
    HOST: address === 'localhost' ? '127.0.0.1' : '0.0.0.0',
    PORT: port,
    APP_ADDRESS: `http://localhost:${appPort}`,
  });
  return { EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_API_URL: `http://${address}:${port}` };
}
