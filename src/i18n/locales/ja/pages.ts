/**
 * Holds the single Japanese title for the AI pages screen.
 */
export default {
  pages: {
    title: 'AIページ',
  },
};
