/**
 * Names the light, system and dark theme choices in Vietnamese.
 */
export default {
  theme: {
    light: 'Sáng',
    system: 'Tự Động',
    dark: 'Tối',
  },
};
