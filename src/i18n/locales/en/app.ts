/**
 * Exposes this locale's own code, en, through the same key tree as its texts.
 */
export default {
  app: {
    language_code: 'en',
  },
};
