/**
 * Holds shared button labels: confirm, cancel, reset and go to settings.
 */
export default {
  buttons: {
    ok: '確定',
    cancel: '取消',
    reset: '重設',
    go_settings: '去設定',
  },
};
