/**
 * Words batch consumption by outcome and per item: using 2 of 5 shows 已消耗 2 beside 剩余 3.
 */
export default {
  batch_consume: {
    action_label: '批量消耗完成',
    item_status: {
      consumed: '已消耗 {{count}}',
      remaining: '剩余 {{count}}',
    },
    card_title: {
      all_success: '批量消耗成功 ({{count}} 项)',
      partial_success: '部分成功 ({{success}}/{{total}})',
      all_failed: '批量消耗失败 ({{count}} 项)',
    },
    stats: {
      success: '成功 {{count}}',
      failed: '失败 {{count}}',
      total: '总计 {{count}}',
    },
  },
};
