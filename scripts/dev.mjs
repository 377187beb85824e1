import { networkInterfaces } from 'node:os';
import { bin, installPackages, start } from './lib.mjs';

installPackages();

// A phone reaches the service by this machine's own address; a browser takes the same one.
const address =
  process.env.HOST ??
  Object.values(networkInterfaces())
    .flat()
    .find((entry) => entry?.family === 'IPv4' && !entry.internal)?.address ??
  'localhost';
const port = process.env.PORT ?? '4000';
const [, appPort = '8081'] = /--port[ =](\d+)/.exec(process.argv.join(' ')) ?? [];

start(bin('tsx'), ['watch', 'server/main.ts'], {
  HOST: address === 'localhost' ? '127.0.0.1' : '0.0.0.0',
  PORT: port,
  APP_ADDRESS: `http://localhost:${appPort}`,
});
start(bin('expo'), ['start', '--dev-client', ...process.argv.slice(2)], {
  EXPO_NO_TELEMETRY: '1',
  EXPO_PUBLIC_API_URL: `http://${address}:${port}`,
});
