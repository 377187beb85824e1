import { loadedAhead } from '@/platform/loadAhead';

/** What carries requests; the first screen stands before anything is asked. */
export const loadTransport = loadedAhead(() => import('./transport'));
