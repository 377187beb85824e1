export default {
  batch_cabinet: {
    action_label: 'Batch Addition Complete',
    card_title: {
      all_success: 'Batch Added Successfully ({{count}} items)',
      partial_success: 'Partial Success ({{success}}/{{total}})',
      all_failed: 'Batch Addition Failed ({{count}} items)',
    },
    stats: {
      success: 'Success {{count}}',
      failed: 'Failed {{count}}',
      total: 'Total {{count}}',
    },
  },
};
