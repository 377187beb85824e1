/**
 * Titles the conversation interpreter in Vietnamese; there is no other text.
 */
export default {
  translator: {
    title: 'Phiên dịch hội thoại',
  },
};
