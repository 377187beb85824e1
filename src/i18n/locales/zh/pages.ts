export default {
  pages: {
    title: 'AI 页面',
  },
};
