/**
 * Supplies two short Vietnamese notices for a lost network connection and for missing internet
 * access.
 */
export default {
  network: {
    offline: 'Mất kết nối mạng',
    no_internet: 'Không có kết nối internet',
  },
};
