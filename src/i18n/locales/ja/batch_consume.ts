/**
 * Words the Japanese result of consuming items in bulk, with full, partial and failed titles.
 * Besides the batch totals, item_status reports the consumed and remaining amounts through
 * {{count}}.
 */
export default {
  batch_consume: {
    action_label: 'バッチ消費完了',
    item_status: {
      consumed: '消費済み {{count}}',
      remaining: '残り {{count}}',
    },
    card_title: {
      all_success: 'バッチ消費成功 ({{count}}個)',
      partial_success: '部分成功 ({{success}}/{{total}})',
      all_failed: 'バッチ消費失敗 ({{count}}個)',
    },
    stats: {
      success: '成功 {{count}}',
      failed: '失敗 {{count}}',
      total: '合計 {{count}}',
    },
  },
};
