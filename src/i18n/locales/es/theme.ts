/**
 * Spanish names for the light, dark and system-following theme choices.
 */
export default {
  theme: {
    light: 'Claro',
    system: 'Automático',
    dark: 'Oscuro',
  },
};
