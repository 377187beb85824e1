/**
 * Spanish labels for general dialog buttons, including the one that leads to settings.
 */
export default {
  buttons: {
    ok: 'OK',
    cancel: 'Cancelar',
    reset: 'Reiniciar',
    go_settings: 'Ir a Configuración',
  },
};
