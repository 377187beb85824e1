export default {
  network: {
    offline: '网络已断开',
    no_internet: '无法连接互联网',
  },
};
