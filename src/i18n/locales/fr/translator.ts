/**
 * Holds the French title of the conversation translator, under `translator`.
 */
export default {
  translator: {
    title: 'Traducteur de conversation',
  },
};
