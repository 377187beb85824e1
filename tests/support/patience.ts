/** How long the app may take for anything: beside the other checks a machine can stand still for half a minute. */
export const PATIENCE_MS = 90_000;
