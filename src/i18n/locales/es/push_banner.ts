/**
 * Spanish prompt inviting the user to turn on task and focus reminders.
 */
export default {
  push_banner: {
    message: 'Activa las notificaciones para recibir recordatorios de tareas y sesiones de enfoque',
  },
};
