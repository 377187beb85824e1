export default {
  buttons: {
    ok: '확인',
    cancel: '취소',
    reset: '초기화',
    go_settings: '설정으로 이동',
  },
};
