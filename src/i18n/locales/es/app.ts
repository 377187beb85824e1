/**
 * Exposes this locale's own code, es, which must not be translated.
 */
export default {
  app: {
    language_code: 'es',
  },
};
