/**
 * Supplies the Japanese title for the about screen.
 */
export default {
  about: {
    title: 'Corvantaについて',
  },
};
