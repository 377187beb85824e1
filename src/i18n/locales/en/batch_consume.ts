/**
 * Words the result card of a batch consumption, where item_status adds how much of an item was
 * used and how much is left. Titles split by outcome, and the counted ones also by number: 1 reads
 * "(1 item)", 4 reads "(4 items)".
 */
export default {
  batch_consume: {
    action_label: 'Batch Consumption Complete',
    item_status: {
      consumed: 'Consumed {{count}}',
      remaining: 'Remaining {{count}}',
    },
    card_title: {
      all_success: {
        one: 'Batch Consumed Successfully ({{count}} item)',
        other: 'Batch Consumed Successfully ({{count}} items)',
      },
      partial_success: 'Partial Success ({{success}}/{{total}})',
      all_failed: {
        one: 'Batch Consumption Failed ({{count}} item)',
        other: 'Batch Consumption Failed ({{count}} items)',
      },
    },
    stats: {
      success: 'Success {{count}}',
      failed: 'Failed {{count}}',
      total: 'Total {{count}}',
    },
  },
};
