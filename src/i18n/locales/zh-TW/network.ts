/**
 * Tells Taiwan users that the device is offline or unreachable.
 */
export default {
  network: {
    offline: '目前離線',
    no_internet: '無法連上網路',
  },
};
