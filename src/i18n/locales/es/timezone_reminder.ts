/**
 * Spanish texts for a device time zone that differs from the saved one. A zone value of
 * Europe/Madrid makes the success body end in "actualizada a Europe/Madrid"; failure has its own
 * title and body.
 */
export default {
  timezone_reminder: {
    title: '⏰ Discrepancia de Zona Horaria Detectada',
    device_timezone: 'Zona Horaria del Dispositivo',
    current_setting: 'Configuración Actual',
    update_timezone: 'Actualizar Zona Horaria',
    dismiss: 'Quizás Después',
    update_success: 'Zona Horaria Actualizada',
    timezone_updated: 'Tu zona horaria ha sido actualizada a {{timezone}}',
    update_failed: 'Error de Actualización',
    update_failed_desc: 'Error al actualizar la configuración de zona horaria, intenta de nuevo',
  },
};
