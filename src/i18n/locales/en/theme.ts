/**
 * Names the theme choices; the system option is shown as "Auto".
 */
export default {
  theme: {
    light: 'Light',
    system: 'Auto',
    dark: 'Dark',
  },
};
