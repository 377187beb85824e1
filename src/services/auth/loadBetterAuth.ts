/** The sign-in client's own bundle, which the start of the app does without. */
export const loadBetterAuth = () => import('./betterAuth');
