/**
 * Supplies the Spanish title for the AI pages, nested under its own namespace key.
 */
export default {
  pages: {
    title: 'Páginas de IA',
  },
};
