/**
 * Reports a batch fridge addition as full, partial or failed. With 3 of 5 added, the title reads
 * "部分成功 (3/5)".
 */
export default {
  batch_fridge: {
    action_label: '批量新增完成',
    item_status: {
      merged: '已合併',
    },
    card_title: {
      all_success: '批量新增成功 ({{count}} 項)',
      partial_success: '部分成功 ({{success}}/{{total}})',
      all_failed: '批量新增失敗 ({{count}} 項)',
    },
    stats: {
      success: '成功 {{count}}',
      failed: '失敗 {{count}}',
      total: '總計 {{count}}',
    },
  },
};
