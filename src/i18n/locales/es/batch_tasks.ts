export default {
  batch_tasks: {
    action_label: 'Tareas en lote',
    card_title: {
      all_failed: 'Creación fallida ({{count}} tareas)',
      partial_success: 'Creadas {{success}}/{{total}} tareas',
      all_success: 'Creadas {{count}} tareas',
      all_edit_failed: 'Edición fallida ({{count}} tareas)',
      partial_edit_success: '{{success}}/{{total}} tareas editadas',
      all_edit_success: '{{count}} tareas editadas',
    },
    stats: {
      success: 'Éxito {{count}}',
      failed: 'Fallidas {{count}}',
      total: 'Total {{count}}',
    },
  },
};
