export default {
  buttons: {
    cancel: 'Abbrechen',
    go_settings: 'Zu Einstellungen',
  },
};
