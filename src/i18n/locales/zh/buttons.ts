/**
 * Shares short Simplified Chinese button labels, including one leading to settings.
 */
export default {
  buttons: {
    ok: '确定',
    cancel: '取消',
    reset: '重置',
    go_settings: '去设置',
  },
};
