/**
 * Holds the language code of this locale, an identifier rather than translatable text.
 */
export default {
  app: {
    language_code: 'fr',
  },
};
