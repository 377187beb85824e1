export default {
  batch_tasks: {
    action_label: 'Attività in blocco',
    card_title: {
      all_failed: 'Creazione fallita ({{count}} attività)',
      partial_success: 'Create {{success}}/{{total}} attività',
      all_success: { one: 'Creata {{count}} attività', other: 'Create {{count}} attività' },
      all_edit_failed: 'Modifica fallita ({{count}} attività)',
      partial_edit_success: '{{success}}/{{total}} attività modificate',
      all_edit_success: { one: '{{count}} attività modificata', other: '{{count}} attività modificate' },
    },
    stats: {
      success: 'Riuscite {{count}}',
      failed: 'Fallite {{count}}',
      total: 'Totale {{count}}',
    },
  },
};
