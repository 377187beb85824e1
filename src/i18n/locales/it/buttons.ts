export default {
  buttons: {
    ok: 'OK',
    cancel: 'Annulla',
    reset: 'Reimposta',
    go_settings: 'Vai alle Impostazioni',
  },
};
