export default {
  updates: {
    new_version_title: 'Neue Version verfügbar',
    app_update_title: 'Neue Version {{version}}',
    app_update_button_android: 'Jetzt aktualisieren',
    remind_later: 'Später erinnern',
    check_update_found_desc: 'Version {{version}} ist jetzt verfügbar',
    check_update_latest_desc: 'Aktuelle Version v{{version}} ({{buildNumber}})',
    check_update_failed: 'Update-Prüfung fehlgeschlagen',
  },
};
