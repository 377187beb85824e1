import type { AppConfig } from './configTypes';
import { readConfig } from './configTypes';

/** What the build fixes: addresses, client ids and the app's version. */
export const config: AppConfig = readConfig({}, 'http://localhost:4000');
