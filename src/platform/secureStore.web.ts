export const SECRET_PREFIX = 'corvanta.secure:';

/** A browser has no store of its own for secrets; the page's storage is as far as it goes. */
export const secureStore = {
  getItem: (key: string): string | null => window.localStorage.getItem(SECRET_PREFIX + key),
  setItem: (key: string, value: string): void => window.localStorage.setItem(SECRET_PREFIX + key, value),
  deleteItem: async (key: string): Promise<void> => window.localStorage.removeItem(SECRET_PREFIX + key),
};
