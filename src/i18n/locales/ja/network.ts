/**
 * Supplies the two Japanese notices shown for a lost connection.
 */
export default {
  network: {
    offline: 'オフラインです',
    no_internet: 'インターネットに接続できません',
  },
};
