/**
 * Spanish texts for today's tasks and unmarked habits. Overflow is a count, so 4 gives "4 más";
 * the completion note is optional.
 */
export default {
  status_panel: {
    tasks_title: 'Tareas de hoy',
    tasks_empty: 'Todo hecho por hoy 🎉',
    habits_title: 'Hábitos por marcar',
    habits_empty: 'Todo marcado hoy ✨',
    more_items: '{{count}} más',
    task_dialog_title: '¡Tarea completada!',
    task_dialog_subtitle: 'Anota cómo te ha ido esta vez',
    task_dialog_placeholder: 'Escribe algo... (opcional)',
  },
};
