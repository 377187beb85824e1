import { installPackages, PATTERNS_ONCE, start } from './lib.mjs';

installPackages();
start([PATTERNS_ONCE, '--import', 'tsx', 'server/main.ts', ...process.argv.slice(2)]);
