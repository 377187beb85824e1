/**
 * Spanish texts for two kinds of update: one already downloaded that needs a restart, and a new
 * app version with a separate button label per mobile platform. A manual check can end in found,
 * up to date or failed. The "v" is literal, so version 2.1.0 and build 57 give "Versión actual
 * v2.1.0 (57)".
 */
export default {
  updates: {
    new_version_title: 'Nueva Versión Disponible',
    new_version_message:
      'Se ha descargado una nueva versión. Reinicia la app para disfrutar las últimas funciones y mejoras.',
    update_now: 'Actualizar Ahora',
    update_later: 'Actualizar Después',
    reopen_message: 'Se actualizará la próxima vez que abras la app',
    got_it: 'Entendido',
    news_seen: 'Entendido',
    view_more: 'Ver más',
    app_update_title: 'Nueva Versión {{version}}',
    app_update_message: 'Recomendamos actualizar para la mejor experiencia',
    app_update_button_ios: 'Ir al App Store',
    app_update_button_android: 'Actualizar Ahora',
    remind_later: 'Recordar Después',
    check_update_found: 'Nueva Versión Encontrada',
    check_update_found_desc: 'La versión {{version}} ya está disponible',
    check_update_latest: 'Actualizado',
    check_update_latest_desc: 'Versión actual v{{version}} ({{buildNumber}})',
    check_update_failed: 'Error de Verificación de Actualización',
    check_update_failed_desc: 'Verifica tu conexión de red e intenta de nuevo',
  },
};
