export default {
  pages: {
    title: 'Pages IA',
  },
};
