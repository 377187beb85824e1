export default {
  journal: {
    subtitle_count: '{{count}} 件',
    byline: 'Corvanta より',
  },
};
