export default {
  network: {
    offline: '오프라인 상태예요',
    no_internet: '인터넷에 연결되어 있지 않아요',
  },
};
