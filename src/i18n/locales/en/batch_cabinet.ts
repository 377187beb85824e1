/**
 * Words the result card of a batch addition, with separate titles for full success, partial
 * success and total failure. Where a title counts items, one serves a count of 1 and other the
 * rest; 3 of 5 gives "Partial Success (3/5)".
 */
export default {
  batch_cabinet: {
    action_label: 'Batch Addition Complete',
    card_title: {
      all_success: {
        one: 'Batch Added Successfully ({{count}} item)',
        other: 'Batch Added Successfully ({{count}} items)',
      },
      partial_success: 'Partial Success ({{success}}/{{total}})',
      all_failed: {
        one: 'Batch Addition Failed ({{count}} item)',
        other: 'Batch Addition Failed ({{count}} items)',
      },
    },
    stats: {
      success: 'Success {{count}}',
      failed: 'Failed {{count}}',
      total: 'Total {{count}}',
    },
  },
};
