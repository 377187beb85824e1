export default {
  journal: {
    title: 'ジャーナル',
    subtitle_count: '{{count}} 件',
    byline: 'Corvanta より',
  },
};
