/**
 * French labels for general-purpose buttons, including one that opens the settings.
 */
export default {
  buttons: {
    ok: 'OK',
    cancel: 'Annuler',
    reset: 'Réinitialiser',
    go_settings: 'Ouvrir les paramètres',
  },
};
