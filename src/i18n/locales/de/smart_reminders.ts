export default {
  smart_reminders: {
    title: 'Geräte',
    android_permission_hint:
      'Wenn das Tippen auf Aktivieren nichts bewirkt, gehe zu Telefoneinstellungen → Apps → Corvanta und aktiviere die Benachrichtigungsberechtigung manuell.',
    platforms: {
      web: 'Webbrowser',
    },
  },
};
