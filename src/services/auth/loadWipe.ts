import { loadedAhead } from '@/platform/loadAhead';

/** Clearing the device knows every store, so the start of the app does without it. */
export const loadWipe = loadedAhead(() => import('./wipeLocalData'));
