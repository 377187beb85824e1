import { spawn } from 'node:child_process';
import { buildWeb } from './build-web.mjs';
import { installPackages, LESSONS, root } from './lib.mjs';

installPackages();
// The first start takes its time anyway.
for (const lesson of LESSONS) {
  // By this channel it hears when this process ends.
  const teacher = spawn(process.execPath, lesson, {
    cwd: root,
    stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
  });
  teacher.unref();
  teacher.channel.unref();
}
buildWeb();
await import('./server.mjs');
