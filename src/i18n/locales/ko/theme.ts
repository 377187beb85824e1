export default {
  theme: {
    light: '라이트',
    system: '자동',
    dark: '다크',
  },
};
