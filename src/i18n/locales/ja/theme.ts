/**
 * Names the three theme choices in Japanese, with system shown as automatic.
 */
export default {
  theme: {
    light: 'ライト',
    system: '自動',
    dark: 'ダーク',
  },
};
