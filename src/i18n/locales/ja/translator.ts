/**
 * Holds the single Japanese title for the conversation translator.
 */
export default {
  translator: {
    title: '会話翻訳',
  },
};
