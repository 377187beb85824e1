import { findChromium, installPackages, run } from './lib.mjs';

const chromium = findChromium();
if (!chromium) {
  console.log('No Chromium found: install it or name it in the setting CHROMIUM');
  process.exit(1);
}

installPackages();
console.log('Measuring, which takes some minutes …');
run(['--import', 'tsx', 'bench/main.ts', ...process.argv.slice(2)], { env: { CHROMIUM: chromium } });
