import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { bin, fingerprint, installPackages, root, run } from './lib.mjs';

const SOURCES = [
  'app.json',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
];

/** Builds the app for browsers into `folder`, unless no source has changed since the last time. */
export function buildWeb({ folder = 'dist', sources = ['src', 'assets'], env = {} } = {}) {
  const settings = Object.entries({ ...process.env, ...env }).filter(([name]) =>
    name.startsWith('EXPO_PUBLIC_'),
  );
  const wanted = fingerprint([...sources, ...SOURCES], JSON.stringify([settings.sort(), env]));
  const mark = join(root, folder, '.fingerprint');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  console.log('Building the app …');
  rmSync(join(root, folder), { recursive: true, force: true });
  run(bin('expo'), ['export', '--platform', 'web', '--output-dir', folder], {
    env: { CI: '1', EXPO_NO_TELEMETRY: '1', ...env },
    quiet: true,
  });
  const page = join(root, folder, 'index.html');
  writeFileSync(page, startDarkInTheDark(leaveSharedCode(readFileSync(page, 'utf8'))));
  writeFileSync(mark, wanted);
}

/** The bundler puts what later screens share before the start; `src/platform/importPart.js` fetches it behind it. */
function leaveSharedCode(page) {
  const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  return page.replace(script, '<meta name="shared-code" content="$1">');
}

/** Until the app paints the page the browser does, in white unless the page says that it can be dark as well. */
function startDarkInTheDark(page) {
  return page.replace('<head>', '$&<meta name="color-scheme" content="light dark">');
}

installPackages();
if (import.meta.url === pathToFileURL(process.argv[1]).href) buildWeb();
