export default {
  network: {
    offline: '網路已中斷',
    no_internet: '無法連上網際網路',
  },
};
