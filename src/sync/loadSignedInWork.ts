/** The data side of the app, which the first screen does without. */
export const loadSignedInWork = () => import('./signedInWork');
