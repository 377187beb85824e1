/**
 * Overrides a single text, the title of the AI pages.
 */
export default {
  pages: {
    title: 'AI 頁面',
  },
};
