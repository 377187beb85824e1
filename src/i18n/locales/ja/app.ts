/**
 * Exposes the language code ja, an identifier that must not be translated.
 */
export default {
  app: {
    language_code: 'ja',
  },
};
