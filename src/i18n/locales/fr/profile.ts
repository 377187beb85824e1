/**
 * Supplies French labels for the profile screen, its menu and its cards. Durations have two
 * patterns so that a zero hour need not be shown: hours 2 and minutes 5 give "2h 5min", while
 * `time_minutes` with 45 gives "45min".
 */
export default {
  profile: {
    title: 'Mon profil',
    menu_settings: 'Paramètres',
    menu_habits: 'Habitudes',
    menu_timezone: 'Fuseau horaire',
    menu_ai_memory: 'Mémoire IA',
    menu_changelog: 'Journal des modifications',
    achievement_focus_sessions: 'Sessions de concentration',
    join_days: 'Vous êtes sur Corvanta depuis {{days}} jours',
    time_hours_minutes: '{{hours}}h {{minutes}}min',
    time_minutes: '{{minutes}}min',
    heatmap: {
      title: 'Traces de tâches',
    },
    github: {
      title: 'Contributions GitHub',
    },
    account_info: {
      title: 'Informations du compte',
    },
    apps: {
      title: 'Apps',
    },
    wish: {
      title: 'Faire un vœu',
    },
  },
};
