/**
 * Supplies shared Japanese button labels, including one leading to settings.
 */
export default {
  buttons: {
    ok: 'OK',
    cancel: 'キャンセル',
    reset: 'リセット',
    go_settings: '設定へ',
  },
};
