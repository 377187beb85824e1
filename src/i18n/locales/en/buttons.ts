export default {
  buttons: {
    ok: 'Ok',
    cancel: 'Cancel',
    reset: 'Reset',
    go_settings: 'Go settings',
  },
};
