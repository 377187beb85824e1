/**
 * Words batch additions to the cabinet by outcome; success 2 of total 3 reads 部分成功 (2/3).
 */
export default {
  batch_cabinet: {
    action_label: '批量添加完成',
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
