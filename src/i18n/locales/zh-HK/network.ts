/**
 * Tells the user that the connection is lost or unavailable.
 */
export default {
  network: {
    offline: '網絡已中斷',
    no_internet: '無法連上網際網絡',
  },
};
