/**
 * Provides the German title of the conversation translator.
 */
export default {
  translator: {
    title: 'Gesprächsübersetzer',
  },
};
