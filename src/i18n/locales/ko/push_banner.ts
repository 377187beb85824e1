export default {
  push_banner: {
    message: '푸시 알림을 켜면 할 일과 집중 세션 알림을 제때 받을 수 있어요',
  },
};
