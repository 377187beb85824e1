import type { AppConfig } from './configTypes';
import { readConfig } from './configTypes';

/** Only while it is being developed does the app look for a service on the same machine. */
const home = __DEV__ ? 'http://localhost:4000' : '';

/** What the build fixes: addresses, client ids and the app's version. */
export const config: AppConfig = readConfig({}, home);
