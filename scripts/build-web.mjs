import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { exportApp } from './exportApp.mjs';
import { fetchPackages, root, run } from './lib.mjs';

/**
 * Builds the app for browsers into `folder`, unless no source has changed since the last time.
 *
 * @param {{ folder?: string, sources?: string[], env?: Record<string, string> }} options
 */
export function buildWeb({ folder = 'dist', sources, env } = {}) {
  exportApp({
    folder,
    sources,
    env,
    options: ['--platform', 'web'],
    finish() {
      const page = join(root, folder, 'index.html');
      writeFileSync(page, leaveSharedCode(readFileSync(page, 'utf8'), partsAlone(folder)));
      // The pages of `npm run bench` are no start.
      if (!env) run(['--import', 'tsx', 'scripts/check-start.mjs', folder]);
    },
  });
}

/** The bundler puts what later screens share before the start; `src/platform/importPart.js` fetches it behind it. */
function leaveSharedCode(page, notFor) {
  const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  return page.replace(script, `<meta name="shared-code" content="$1" data-not-for="${notFor.join(' ')}">`);
}

const SCRIPTS = '/_expo/static/js/web/';

/** The parts that name no module but their own, as a language's texts do. */
function partsAlone(folder) {
  return readdirSync(join(root, folder, SCRIPTS))
    .filter((file) => file.endsWith('.js'))
    .map((file) => SCRIPTS + file)
    .filter((file) => {
      const code = readFileSync(join(root, folder, file), 'utf8');
      const modules = [...code.matchAll(/\},(\d+),\[([\d,]*)\]\)/g)];
      const own = new Set(['', ...modules.map(([, id]) => id)]);
      const isAlone = modules.every(([, , needed]) => needed.split(',').every((id) => own.has(id)));
      return isAlone && modules.length > 0 && modules.length === code.split('__d(').length - 1;
    });
}

fetchPackages();
if (import.meta.url === pathToFileURL(process.argv[1]).href) buildWeb();
