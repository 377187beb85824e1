import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { bin, fingerprint, installPackages, root, run } from './lib.mjs';

installPackages();

const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map((entry) => entry.join('='))
  .sort();
const sources = [
  'src',
  'assets',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
];
const wanted = fingerprint(sources, settings.join('\n'));
const mark = join(root, 'dist', '.fingerprint');

if (!existsSync(mark) || readFileSync(mark, 'utf8') !== wanted) {
  console.log('Building the app …');
  rmSync(join(root, 'dist'), { recursive: true, force: true });
  run(bin('expo'), ['export', '--platform', 'web', '--output-dir', 'dist'], {
    env: { CI: '1', EXPO_NO_TELEMETRY: '1' },
    quiet: true,
  });
  writeFileSync(mark, wanted);
}
