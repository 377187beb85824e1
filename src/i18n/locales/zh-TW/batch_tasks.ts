/**
 * Words the outcome of batch task creation and editing, each with failed, partial and full
 * variants. Success 3 of total 5 gives 已建立 3/5 個任務.
 */
export default {
  batch_tasks: {
    action_label: '批次操作',
    card_title: {
      all_failed: '批次建立失敗 ({{count}} 個)',
      partial_success: '已建立 {{success}}/{{total}} 個任務',
      all_success: '已建立 {{count}} 個任務',
      all_edit_failed: '編輯失敗 ({{count}} 個)',
      partial_edit_success: '已編輯 {{success}}/{{total}} 個任務',
      all_edit_success: '已編輯 {{count}} 個任務',
    },
    stats: {
      success: '成功 {{count}}',
      failed: '失敗 {{count}}',
      total: '共 {{count}}',
    },
  },
};
