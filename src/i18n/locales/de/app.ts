/**
 * Exposes the locale's own code, `de`, as a lookup value rather than display text.
 */
export default {
  app: {
    language_code: 'de',
  },
};
