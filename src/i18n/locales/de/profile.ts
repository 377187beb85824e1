/**
 * Collects the German texts of the profile screen, from menu entries and achievements to account
 * deletion, pinned apps and feature wishes. Deletion is worded as a sequence: a warning that lists
 * the data to be lost, then a request for the code sent by e-mail, then a message for a wrong or
 * expired code. Some limits are written into the text instead of being passed in: six digits for
 * the code, in two strings, and six apps for quick access. Changing such a limit in the logic
 * means editing these strings too.
 */
export default {
  profile: {
    title: 'Mein Profil',
    section_appearance: 'Erscheinung',
    section_personalization: 'Personalisierung',
    section_settings: 'Einstellungen',
    menu_subscriptions: 'Abo-Tracker',
    menu_fridge: 'Kühlschrank',
    menu_cabinet: 'Schrank',
    menu_notifications: 'Geräte',
    menu_email_notifications: 'Benachrichtigungen',
    menu_about: 'Über Corvanta',
    achievement_streak: 'Fokus-Streak-Tage',
    achievement_focus_sessions: 'Fokus-Sessions',
    join_days: 'Du bist seit {{days}} Tagen bei Corvanta',
    processing: 'Verarbeitung...',
    refreshing: 'Aktualisieren...',
    section_developer: 'Entwickler',
    heatmap: {
      title: 'Aufgabenspur',
    },
    github: {
      title: 'GitHub Beiträge',
    },
    avatar: {
      uploading: 'Hochladen...',
    },
    account_info: {
      not_set: 'Nicht festgelegt',
      not_bound: 'Nicht verknüpft',
      delete_confirm_title: '⚠️ Konto dauerhaft löschen',
      delete_confirm_message:
        'Diese Aktion kann nicht rückgängig gemacht werden. Alle deine Daten (Aufgaben, Gewohnheiten, Fokus-Aufzeichnungen usw.) werden dauerhaft gelöscht. Bist du sicher, dass du fortfahren möchtest?',
      delete_code_message:
        'Wir haben einen 6-stelligen Verifizierungscode an deine E-Mail gesendet. Bitte gib den Code ein, um die Kontolöschung zu bestätigen.',
      code_placeholder: '6-stelligen Code eingeben',
      code_incorrect: 'Ungültiger oder abgelaufener Code',
      continue_delete: 'Ich bin sicher, weiter löschen',
    },
    apps: {
      more: 'Mehr',
      title: 'Apps',
      pinned_title: 'Schnellzugriff',
      pinned_full: 'Der Schnellzugriff fasst bis zu 6 Apps',
    },
    wish: {
      hint: 'Fehlt dir eine Funktion? Wünsch sie dir vom Corvanta-Team!',
      send_failed: 'Senden fehlgeschlagen. Bitte erneut versuchen.',
    },
  },
};
