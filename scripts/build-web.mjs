import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { exportApp } from './exportApp.mjs';
import { installPackages, root } from './lib.mjs';

/** Builds the app for browsers into `folder`, unless no source has changed since the last time. */
export function buildWeb({ folder = 'dist', sources, env } = {}) {
  exportApp({
    folder,
    sources,
    env,
    options: ['--platform', 'web'],
    finish() {
      const page = join(root, folder, 'index.html');
      writeFileSync(page, leaveSharedCode(readFileSync(page, 'utf8')));
    },
  });
}

/** The bundler puts what later screens share before the start; `src/platform/importPart.js` fetches it behind it. */
function leaveSharedCode(page) {
  const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  return page.replace(script, '<meta name="shared-code" content="$1">');
}

installPackages();
if (import.meta.url === pathToFileURL(process.argv[1]).href) buildWeb();
