/**
 * Supplies the Spanish title for the conversation translator, under its own namespace.
 */
export default {
  translator: {
    title: 'Traductor de conversaciones',
  },
};
