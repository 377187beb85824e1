import type { AppConfig, ConfigOverrides } from './configTypes';
import { readConfig } from './configTypes';

/** The service that serves the page writes its settings into it; without them it is the service itself. */
const served = (globalThis as { CORVANTA_CONFIG?: ConfigOverrides }).CORVANTA_CONFIG ?? {};

/** What the build fixes: addresses, client ids and the app's version. */
export const config: AppConfig = readConfig(served, window.location.origin);
