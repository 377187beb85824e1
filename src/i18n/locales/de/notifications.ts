/**
 * Words the German dialogs around turning push notifications on and off for a device. Most texts
 * come as a title and a message that belong together, such as permission_title with
 * permission_message, and separate pairs cover a missing token, a failed save and a failed
 * registration. The message for a failed switch-off has no title of its own under the same prefix;
 * operation_failed is worded generally enough to head it.
 */
export default {
  notifications: {
    config_error: 'Konfigurationsfehler',
    missing_project_id: 'In der App-Konfiguration fehlt die Projekt-ID, bitte an die Entwickler wenden.',
    dev_mode_title: 'Entwicklungsmodus',
    dev_mode_message:
      'Gerade wird ein Push-Token für die Entwicklung verwendet. In der Produktivumgebung muss es vielleicht neu eingerichtet werden.',
    token_error_title: 'Kein Push-Token erhalten',
    token_error_message: 'Es konnte kein Push-Token abgerufen werden. Bitte versuche es später erneut.',
    permission_title: 'Berechtigung erforderlich',
    permission_message:
      'Du musst Corvanta erlauben, Benachrichtigungen zu senden, um intelligente Erinnerungen vom KI-Coach zu erhalten.',
    save_failed: 'Speichern fehlgeschlagen',
    save_failed_message: 'Dieses Gerät konnte nicht gespeichert werden. Bitte versuche es später erneut.',
    register_failed: 'Registrierung fehlgeschlagen',
    register_failed_message:
      'Benachrichtigungen konnten nicht aktiviert werden. Bitte versuche es später erneut.',
    operation_failed: 'Vorgang fehlgeschlagen',
    disable_failed_message:
      'Benachrichtigungen konnten nicht deaktiviert werden. Bitte versuche es später erneut.',
    timeout_message: 'Das Netzwerk antwortet nicht, bitte Verbindung überprüfen und erneut versuchen',
  },
};
