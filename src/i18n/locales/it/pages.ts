/**
 * Supplies the Italian title for the AI pages area.
 */
export default {
  pages: {
    title: 'Pagine IA',
  },
};
