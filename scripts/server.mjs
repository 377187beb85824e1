import { installPackages, start } from './lib.mjs';

installPackages();
start(['--import', 'tsx', 'server/main.ts', ...process.argv.slice(2)]);
