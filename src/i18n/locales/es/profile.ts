/**
 * Spanish labels for the profile screen, its menu and its cards. Durations have two shapes: 95
 * minutes passed as hours 1 and minutes 35 gives "1h 35m", while the minutes-only form suits
 * anything under an hour. The shortcut limit of 6 is written into the sentence, so it must change
 * together with the real limit. Go by the text rather than the key in the menu: the notifications
 * key shows "Dispositivos" and the email one shows "Notificaciones".
 */
export default {
  profile: {
    title: 'Mi Perfil',
    section_appearance: 'Apariencia',
    section_personalization: 'Personalización',
    section_settings: 'Configuración',
    menu_settings: 'Configuración',
    menu_subscriptions: 'Gestor de Suscripciones',
    menu_fridge: 'Nevera',
    menu_terminal: 'Terminal',
    menu_cabinet: 'Armario',
    menu_voice: 'Ajustes de voz',
    menu_notifications: 'Dispositivos',
    menu_email_notifications: 'Notificaciones',
    menu_about: 'Acerca de Corvanta',
    btn_logout: 'Cerrar Sesión',
    join_days: 'Llevas {{days}} días con Corvanta',
    processing: 'Procesando...',
    time_hours_minutes: '{{hours}}h {{minutes}}m',
    time_minutes: '{{minutes}}m',
    refreshing: 'Actualizando...',
    section_developer: 'Desarrollador',
    menu_debug_mode: 'Modo depuración',
    heatmap: {
      title: 'Huella de tareas',
    },
    github: {
      title: 'Contribuciones de GitHub',
    },
    avatar: {
      uploading: 'Subiendo...',
    },
    account_info: {
      title: 'Información de Cuenta',
      email_label: 'Email',
      delete_account_title: 'Eliminar Cuenta Permanentemente',
      delete_confirm_title: '⚠️ Eliminar Cuenta Permanentemente',
    },
    apps: {
      title: 'Apps',
      pinned_title: 'Accesos directos',
      pinned_full: 'Los accesos directos admiten hasta 6 apps',
    },
    wish: {
      hint: '¿Quieres otra función? ¡Pídeselo al equipo de Corvanta!',
      button: 'Pedir un deseo',
    },
  },
};
