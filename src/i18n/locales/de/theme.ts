/**
 * Names the three appearance choices in German; system is shown as "Automatisch".
 */
export default {
  theme: {
    light: 'Hell',
    system: 'Automatisch',
    dark: 'Dunkel',
  },
};
