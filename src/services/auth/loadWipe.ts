/** Clearing the device knows every store, so the start of the app does without it. */
export const loadWipe = () => import('./wipeLocalData');
