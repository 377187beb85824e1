export default {
  pages: {
    title: 'Trang AI',
  },
};
