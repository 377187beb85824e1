/**
 * Words the result card for a batch added to the fridge, including a "Merged" mark for single
 * items. Each title here is a plain string, so a path ends at card_title.all_success with no one
 * or other below it.
 */
export default {
  batch_fridge: {
    action_label: 'Batch Addition Complete',
    item_status: {
      merged: 'Merged',
    },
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
