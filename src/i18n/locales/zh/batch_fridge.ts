/**
 * Words batch additions to the fridge; item_status.merged marks an item combined with another
 * instead of listed as new.
 */
export default {
  batch_fridge: {
    action_label: '批量添加完成',
    item_status: {
      merged: '已合并',
    },
    card_title: {
      all_success: '批量添加成功 ({{count}} 项)',
      partial_success: '部分成功 ({{success}}/{{total}})',
      all_failed: '批量添加失败 ({{count}} 项)',
    },
    stats: {
      success: '成功 {{count}}',
      failed: '失败 {{count}}',
      total: '总计 {{count}}',
    },
  },
};
