export default {
  about: {
    title: 'À propos de Corvanta',
  },
};
