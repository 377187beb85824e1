export default {
  about: {
    title: 'Về Corvanta',
  },
};
