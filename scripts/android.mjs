import { bin, installPackages, start } from './lib.mjs';

installPackages();
start(bin('expo'), ['run:android', ...process.argv.slice(2)]);
