import { bin, installPackages, start } from './lib.mjs';
import { startLocalService } from './localService.mjs';

installPackages();
const options = process.argv.slice(2);
// A release asks the real service: Android lets it speak to nobody unencrypted.
const isRelease = /--variant[ =]\w*release/i.test(options.join(' '));
start([bin('expo'), 'run:android', ...options], isRelease ? {} : startLocalService(options));
