export default {
  pages: {
    title: 'KI-Seiten',
  },
};
