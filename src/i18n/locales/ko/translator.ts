export default {
  translator: {
    title: '대화 번역기',
  },
};
