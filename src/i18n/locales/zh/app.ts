/**
 * Exposes the locale's code as data, not text to translate.
 */
export default {
  app: {
    language_code: 'zh',
  },
};
