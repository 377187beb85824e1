/**
 * Supplies the Italian text for the profile screen, its menu and the nested areas for account,
 * apps, avatar and wishes. Go by the text when picking a menu key: menu_notifications reads as
 * devices, while menu_email_notifications reads as notifications. Durations come in two forms, so
 * 1 hour 5 minutes gives "1h 5m" and the minutes-only form gives "5m". The limit of 6 shortcuts is
 * written into pinned_full and has to change together with the real limit.
 */
export default {
  profile: {
    title: 'Il Mio Profilo',
    section_appearance: 'Aspetto',
    section_personalization: 'Personalizzazione',
    section_settings: 'Impostazioni',
    menu_settings: 'Impostazioni',
    menu_subscriptions: 'Gestione Abbonamenti',
    menu_fridge: 'Frigo',
    menu_terminal: 'Terminale',
    menu_cabinet: 'Armadio',
    menu_voice: 'Impostazioni vocali',
    menu_notifications: 'Dispositivi',
    menu_email_notifications: 'Notifiche',
    menu_about: 'Informazioni su Corvanta',
    btn_logout: 'Esci',
    join_days: 'Sei con Corvanta da {{days}} giorni',
    processing: 'Elaborazione...',
    time_hours_minutes: '{{hours}}h {{minutes}}m',
    time_minutes: '{{minutes}}m',
    refreshing: 'Aggiornamento...',
    section_developer: 'Sviluppatore',
    menu_debug_mode: 'Modalità debug',
    heatmap: {
      title: 'Tracce delle attività',
    },
    github: {
      title: 'Contribuzioni GitHub',
    },
    avatar: {
      uploading: 'Caricamento...',
    },
    account_info: {
      title: 'Informazioni Account',
      email_label: 'Email',
      delete_account_title: 'Elimina Account Permanentemente',
      delete_confirm_title: '⚠️ Eliminazione Permanente Account',
    },
    apps: {
      title: 'App',
      pinned_title: 'Scorciatoie',
      pinned_full: 'Le scorciatoie contengono fino a 6 app',
    },
    wish: {
      hint: "Vuoi un'altra funzione? Esprimi un desiderio al team di Corvanta!",
      button: 'Esprimi un desiderio',
    },
  },
};
