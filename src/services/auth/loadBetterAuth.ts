import { loadedAhead } from '@/platform/loadAhead';

/** The sign-in client's own bundle, which the start of the app does without. */
export const loadBetterAuth = loadedAhead(() => import('./betterAuth'));
