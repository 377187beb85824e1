export default {
  app: {
    language_code: 'vi',
  },
};
