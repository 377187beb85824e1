/**
 * Supplies the Italian title of the conversation translator.
 */
export default {
  translator: {
    title: 'Traduttore di conversazioni',
  },
};
