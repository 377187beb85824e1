/**
 * Spanish wording for the results of batch task work, with separate title sets for creating and
 * for editing, so the caller has to pick the set that fits the operation. With 3 of 5 done,
 * creation reads 'Creadas 3/5 tareas' and editing reads '3/5 tareas editadas'. The failed count is
 * feminine here to agree with 'tareas'.
 */
export default {
  batch_tasks: {
    action_label: 'Tareas en lote',
    card_title: {
      all_failed: { one: 'Creación fallida ({{count}} tarea)', other: 'Creación fallida ({{count}} tareas)' },
      partial_success: 'Creadas {{success}}/{{total}} tareas',
      all_success: { one: 'Creada {{count}} tarea', other: 'Creadas {{count}} tareas' },
      all_edit_failed: {
        one: 'Edición fallida ({{count}} tarea)',
        other: 'Edición fallida ({{count}} tareas)',
      },
      partial_edit_success: '{{success}}/{{total}} tareas editadas',
      all_edit_success: { one: '{{count}} tarea editada', other: '{{count}} tareas editadas' },
    },
    stats: {
      success: 'Éxito {{count}}',
      failed: 'Fallidas {{count}}',
      total: 'Total {{count}}',
    },
  },
};
