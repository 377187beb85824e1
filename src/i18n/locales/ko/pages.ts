export default {
  pages: {
    title: 'AI 페이지',
  },
};
