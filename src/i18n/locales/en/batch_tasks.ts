export default {
  batch_tasks: {
    action_label: 'Batch tasks',
    card_title: {
      all_failed: 'Creation failed ({{count}} tasks)',
      partial_success: 'Created {{success}}/{{total}} tasks',
      all_success: 'Created {{count}} tasks',
      all_edit_failed: 'Edit failed ({{count}} tasks)',
      partial_edit_success: 'Edited {{success}}/{{total}} tasks',
      all_edit_success: 'Edited {{count}} tasks',
    },
    stats: {
      success: 'Success {{count}}',
      failed: 'Failed {{count}}',
      total: 'Total {{count}}',
    },
  },
};
