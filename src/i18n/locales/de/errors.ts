/**
 * German error text for the not-found page, a cancelled Google Calendar authorisation and failed
 * requests. The `api` messages are chosen by the kind of operation, such as loading, saving or
 * deleting, with `request_failed` worded for no particular one. They carry no tokens.
 */
export default {
  errors: {
    not_found_title: 'Hoppla!',
    go_home: 'Zur Startseite',
    calendar_auth_cancelled: 'Die Autorisierung für Google Calendar wurde abgebrochen',
    api: {
      fetch_failed: 'Konnte nicht geladen werden. Bitte versuch es noch mal.',
      create_failed: 'Konnte nicht erstellt werden. Bitte versuch es noch mal.',
      update_failed: 'Konnte nicht aktualisiert werden. Bitte versuch es noch mal.',
      delete_failed: 'Konnte nicht gelöscht werden. Bitte versuch es noch mal.',
      save_failed: 'Konnte nicht gespeichert werden. Bitte versuch es noch mal.',
      request_failed: 'Anfrage fehlgeschlagen. Bitte versuch es noch mal.',
      batch_failed: 'Die Sammelaktion ist fehlgeschlagen. Bitte versuch es noch mal.',
    },
  },
};
