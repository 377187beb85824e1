/**
 * Covers German update notices of two kinds: an update already downloaded that takes effect on
 * restart or the next opening, and a new app version to be installed. The install button is worded
 * per platform. A manual check has separate texts for found, up to date and failed. The "v" is
 * part of check_update_latest_desc, so version 2.1.0 and build 45 read "Aktuelle Version v2.1.0
 * (45)"; passing "v2.1.0" would double the letter.
 */
export default {
  updates: {
    new_version_title: 'Neue Version verfügbar',
    new_version_message:
      'Eine neue Version ist geladen. Starte die App neu, um die neuesten Funktionen und Verbesserungen zu bekommen.',
    update_now: 'Jetzt aktualisieren',
    update_later: 'Später aktualisieren',
    reopen_message: 'Das Update ist bereit. Du hast es, sobald du die App das nächste Mal öffnest.',
    got_it: 'Alles klar',
    news_seen: 'Alles klar',
    view_more: 'Mehr ansehen',
    app_update_title: 'Neue Version {{version}}',
    app_update_message: 'Wir empfehlen dir das Update, damit alles so gut wie möglich läuft.',
    app_update_button_ios: 'Zum App Store',
    app_update_button_android: 'Jetzt aktualisieren',
    remind_later: 'Später erinnern',
    check_update_found: 'Neue Version gefunden',
    check_update_found_desc: 'Version {{version}} ist jetzt verfügbar',
    check_update_latest: 'Auf dem neuesten Stand',
    check_update_latest_desc: 'Aktuelle Version v{{version}} ({{buildNumber}})',
    check_update_failed: 'Update-Prüfung fehlgeschlagen',
    check_update_failed_desc: 'Bitte Netzwerkverbindung überprüfen und erneut versuchen',
  },
};
