/**
 * Spanish wording for the setting that decides when a user's day begins. With a start of 03:00,
 * something done at 02:00 tomorrow still counts as today, and the texts say this applies to task
 * filters, daily reports and habit cycles alike. The preview uses startTime twice because the day
 * ends at the same clock time it began, 24 hours later; the save message expects its value as time
 * instead.
 */
export default {
  day_start: {
    title: 'Hora de Inicio del Día',
    what_is_this: '¿Qué es esto?',
    description:
      'Elige cuándo empieza tu "día". Si te acuestas tarde, puedes poner las 03:00: así, desde las 03:00 de hoy hasta las 03:00 de mañana cuenta como un mismo día en tus tareas y en tus informes diarios.',
    select_time: 'Selecciona cuándo comienza tu nuevo día',
    current_setting: 'Configuración Actual',
    preview_text:
      'Un nuevo día comenzará a las {{startTime}} y terminará a las {{startTime}} del día siguiente',
    use_cases_title: 'Casos de Uso',
    use_case_1: 'Filtrado de tareas: Al ver "Tareas de Hoy", se basará en tu hora de inicio configurada',
    use_case_2: 'Informes diarios: Los resúmenes diarios contarán todas las tareas desde tu hora de inicio',
    use_case_3:
      'Seguimiento de hábitos: El ciclo "diario" de hábitos también seguirá esta configuración de hora de inicio',
    save_success: 'Configuración Actualizada',
    save_success_desc: 'La hora de inicio del día ha sido actualizada a {{time}}',
    save_failed: 'Error de Actualización',
    save_failed_desc:
      'No se puede guardar la configuración de hora de inicio del día. Intenta de nuevo más tarde',
  },
};
