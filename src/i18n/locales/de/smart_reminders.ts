/**
 * Explains in German which devices receive reminders and how to enable them. Three status texts
 * separate enabled, disabled and not yet activated, so a device that was never set up need not be
 * shown as switched off. The permission hints differ by platform because the path through the
 * system settings differs, and they quote the names of those settings. in_chat_desc takes the
 * names of the settings and devices screens as placeholders, which lets the caller pass the labels
 * used elsewhere; with "Einstellungen" and "Geräte" it ends in "Einstellungen → Geräte." The
 * platforms keys are codes, and their values are what users read.
 */
export default {
  smart_reminders: {
    title: 'Geräte',
    description:
      'Hier siehst du alle deine Geräte. Erinnerungen gehen an jedes, das aktiviert ist, damit dir nichts Wichtiges entgeht.',
    add_device_hint: 'Neues Gerät? Melde dich dort bei Corvanta an und aktiviere die Erinnerungen.',
    android_permission_hint:
      'Wenn das Tippen auf Aktivieren nichts bewirkt, gehe zu Telefoneinstellungen → Apps → Corvanta und aktiviere die Benachrichtigungsberechtigung manuell.',
    footnote:
      'Erinnerungen gehen an jedes Gerät, das eingeschaltet ist. Für ein neues Gerät melde dich dort bei Corvanta an und schalte die Erinnerungen ein.',
    ios_permission_hint:
      'Klappt das Aktivieren nicht oder kommen keine Erinnerungen an? Öffne auf dem iPhone Einstellungen → Corvanta → Mitteilungen und schalte "Mitteilungen erlauben" ein.',
    this_device: 'Dieses Gerät',
    no_devices: 'Noch keine Geräte registriert',
    status_enabled: 'Erinnerungen aktiviert',
    status_disabled: 'Erinnerungen deaktiviert',
    status_not_registered: 'Erinnerungen nicht aktiviert',
    in_chat: 'Erinnerungen kommen in den Chat',
    in_chat_desc: 'Damit auch ein Handy klingelt, schalte sie dort ein: {{settings}} → {{devices}}.',
    enable: 'Aktivieren',
    toggle_success: 'Gerätestatus aktualisiert',
    toggle_failed: 'Gerätestatus konnte nicht aktualisiert werden',
    tips_title: 'Tipps',
    tip_1: 'Sind Erinnerungen aktiviert, meldet sich der KI-Coach von selbst, bevor eine Aufgabe fällig ist',
    tip_2: 'Du kannst Erinnerungen für einzelne Geräte entfernen, die anderen laufen weiter',
    tip_3: 'Entfernte Geräte bekommen keine Erinnerungen mehr, du kannst sie jederzeit wieder hinzufügen',
    current_device: 'Aktuelles Gerät',
    current: 'Aktuell',
    all_devices: 'Alle Geräte',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: 'Webbrowser',
    },
  },
};
