/**
 * Spanish wording for setting up and switching off push notifications on a device. It covers a
 * missing project ID, development-mode tokens, a refused permission, a failed token fetch, failed
 * saving or registration, and a network timeout. Titles and bodies are separate keys, so a title
 * stays short while its body says what to do next, such as trying again later.
 */
export default {
  notifications: {
    config_error: 'Error de Configuración',
    missing_project_id: 'El ID del proyecto falta en la configuración de la app, contacta al desarrollador.',
    dev_mode_title: 'Modo de Desarrollo',
    dev_mode_message:
      'Actualmente usando token push de modo de desarrollo, puede necesitar reconfiguración en entorno de producción.',
    token_error_title: 'Error al Obtener Token Push',
    token_error_message: 'No se puede obtener el token push. Inténtalo de nuevo más tarde.',
    permission_title: 'Permiso Requerido',
    permission_message:
      'Necesitas permitir que Corvanta envíe notificaciones para recibir recordatorios inteligentes del coach de IA.',
    save_failed: 'Error al Guardar',
    save_failed_message: 'No se puede guardar este dispositivo. Inténtalo de nuevo más tarde.',
    register_failed: 'Error de Registro',
    register_failed_message: 'No se pueden activar las notificaciones. Inténtalo de nuevo más tarde.',
    operation_failed: 'Error de Operación',
    disable_failed_message: 'No se pueden desactivar las notificaciones. Inténtalo de nuevo más tarde.',
    timeout_message: 'Tiempo de solicitud de red agotado, verifica la conexión de red e intenta de nuevo',
  },
};
