/**
 * Words the Japanese result of adding cabinet items in bulk. Partial success takes success and
 * total, so 3 of 5 shows "3/5"; the other titles take count.
 */
export default {
  batch_cabinet: {
    action_label: 'バッチ追加完了',
    card_title: {
      all_success: 'バッチ追加成功 ({{count}}個)',
      partial_success: '部分成功 ({{success}}/{{total}})',
      all_failed: 'バッチ追加失敗 ({{count}}個)',
    },
    stats: {
      success: '成功 {{count}}',
      failed: '失敗 {{count}}',
      total: '合計 {{count}}',
    },
  },
};
