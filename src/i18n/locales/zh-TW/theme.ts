/**
 * Names the light, automatic and dark appearance choices for Taiwan.
 */
export default {
  theme: {
    light: '淺色',
    system: '自動',
    dark: '深色',
  },
};
