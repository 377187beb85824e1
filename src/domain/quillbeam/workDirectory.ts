/** What the user or the desktop says of a directory; null for none. */
export const normalizeDirectory = (value: unknown): string | null =>
  (typeof value === 'string' && value.trim()) || null;

/** Some desktops don't tell capital letters apart. */
export const areSameDirectory = (one: string | null, other: string | null): boolean =>
  (one ?? '').toLowerCase() === (other ?? '').toLowerCase();
