/**
 * Supplies the Vietnamese labels for general-purpose buttons under the `buttons` namespace.
 */
export default {
  buttons: {
    ok: 'OK',
    cancel: 'Hủy',
    reset: 'Đặt Lại',
    go_settings: 'Đến Cài Đặt',
  },
};
