import { bin, installPackages, start } from './lib.mjs';
import { startLocalService } from './localService.mjs';

installPackages();
const options = process.argv.slice(2);
start([bin('expo'), 'start', '--dev-client', ...options], startLocalService(options));
