/**
 * German labels for general dialog buttons, including the one that leads to the settings.
 */
export default {
  buttons: {
    ok: 'OK',
    cancel: 'Abbrechen',
    reset: 'Zurücksetzen',
    go_settings: 'Zu Einstellungen',
  },
};
