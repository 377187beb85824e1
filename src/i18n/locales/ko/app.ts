/**
 * Exposes the locale's own language code, an identifier that must not be translated.
 */
export default {
  app: {
    language_code: 'ko',
  },
};
