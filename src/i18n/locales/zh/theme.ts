export default {
  theme: {
    light: '浅色',
    system: '自动',
    dark: '深色',
  },
};
