/**
 * Words the Japanese results of creating and editing tasks in bulk, with separate titles for each.
 * Tokens are matched by name, which lets the partial creation title put total before success.
 */
export default {
  batch_tasks: {
    action_label: '一括操作',
    card_title: {
      all_failed: '作成に失敗しました ({{count}} 件)',
      partial_success: '{{total}} 件中 {{success}} 件を作成しました',
      all_success: '{{count}} 件のタスクを作成しました',
      all_edit_failed: '編集失敗 ({{count}} 件)',
      partial_edit_success: '{{success}}/{{total}} 件のタスクを編集',
      all_edit_success: '{{count}} 件のタスクを編集',
    },
    stats: {
      success: '成功 {{count}}',
      failed: '失敗 {{count}}',
      total: '合計 {{count}}',
    },
  },
};
