/**
 * Holds the Hong Kong Traditional Chinese title for conversation translation.
 */
export default {
  translator: {
    title: '對話翻譯',
  },
};
