export default {
  journal: {
    title: 'Journal',
    byline: 'Von Corvanta',
  },
};
