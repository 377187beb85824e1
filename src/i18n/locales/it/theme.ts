/**
 * Names the light, system-driven and dark themes in Italian.
 */
export default {
  theme: {
    light: 'Chiaro',
    system: 'Automatico',
    dark: 'Scuro',
  },
};
