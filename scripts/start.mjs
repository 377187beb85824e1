import { spawn } from 'node:child_process';
import { buildWeb } from './build-web.mjs';
import { LESSONS, root } from './lib.mjs';

// The first start takes its time anyway.
for (const lesson of LESSONS) spawn(process.execPath, lesson, { cwd: root, stdio: 'ignore' }).unref();
buildWeb();
await import('./server.mjs');
