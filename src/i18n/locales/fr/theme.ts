/**
 * Names the three French theme choices; `system` is worded "Automatique" rather than after its
 * key.
 */
export default {
  theme: {
    light: 'Clair',
    system: 'Automatique',
    dark: 'Sombre',
  },
};
