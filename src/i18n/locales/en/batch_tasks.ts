/**
 * Words the result card for tasks created or edited in bulk. The edit titles repeat the three
 * outcomes of creation under their own keys, so a change of tone touches both sets. Partial
 * results show a ratio, such as "Edited 2/3 tasks", and need no singular form.
 */
export default {
  batch_tasks: {
    action_label: 'Batch tasks',
    card_title: {
      all_failed: { one: 'Creation failed ({{count}} task)', other: 'Creation failed ({{count}} tasks)' },
      partial_success: 'Created {{success}}/{{total}} tasks',
      all_success: { one: 'Created {{count}} task', other: 'Created {{count}} tasks' },
      all_edit_failed: { one: 'Edit failed ({{count}} task)', other: 'Edit failed ({{count}} tasks)' },
      partial_edit_success: 'Edited {{success}}/{{total}} tasks',
      all_edit_success: { one: 'Edited {{count}} task', other: 'Edited {{count}} tasks' },
    },
    stats: {
      success: 'Success {{count}}',
      failed: 'Failed {{count}}',
      total: 'Total {{count}}',
    },
  },
};
