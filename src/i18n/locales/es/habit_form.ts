/**
 * Spanish wording for creating and editing a habit. Weekly habits are measured in days and daily
 * ones in times, so each target has its own unit string to go beside the number. The target error
 * states a range of 1 to 7, so a weekly target of 0 or 8 is what it describes.
 */
export default {
  habit_form: {
    title_edit: 'Editar Hábito',
    title_new: 'Crear Nuevo Hábito',
    habit_name_placeholder: 'ej.: Leer 15 minutos diarios',
    frequency_setting: 'Configuración de Frecuencia',
    daily: 'Diario',
    weekly: 'Semanal',
    weekly_target_days: 'Días Objetivo Semanales',
    days_unit: 'días',
    daily_target_count: 'Meta Diaria',
    times_unit: 'veces',
    reminder_settings: 'Configuración de Recordatorios',
    enable_email_reminder: 'Activar Recordatorio por Correo',
    email_address: 'Correo Electrónico',
    saving: 'Guardando...',
    create_habit: 'Crear Hábito',
    update_habit: 'Actualizar Hábito',
    archive_habit: 'Archivar hábito',
    errors: {
      invalid_target_days: 'Ingresa días objetivo semanales válidos (1-7 días)',
    },
  },
};
