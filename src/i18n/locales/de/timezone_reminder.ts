/**
 * Words the German prompt shown when the device's time zone differs from the saved setting. It
 * sets both zones side by side, offers to update or wait, and has texts for either outcome; the
 * success text names the new zone.
 */
export default {
  timezone_reminder: {
    title: '⏰ Zeitzonen-Abweichung erkannt',
    device_timezone: 'Zeitzone des Geräts',
    current_setting: 'Aktuelle Einstellung',
    update_timezone: 'Zeitzone aktualisieren',
    dismiss: 'Vielleicht später',
    update_success: 'Zeitzone aktualisiert',
    timezone_updated: 'Deine Zeitzone wurde auf {{timezone}} aktualisiert',
    update_failed: 'Aktualisierung fehlgeschlagen',
    update_failed_desc: 'Deine Zeitzone konnte nicht aktualisiert werden. Bitte versuche es erneut.',
  },
};
