import { bin, installPackages, start } from './lib.mjs';

installPackages();
start(bin('tsx'), ['server/main.ts', ...process.argv.slice(2)]);
