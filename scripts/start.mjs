import { buildWeb } from './build-web.mjs';

buildWeb();
await import('./server.mjs');
