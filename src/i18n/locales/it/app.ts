export default {
  app: {
    language_code: 'it',
  },
};
