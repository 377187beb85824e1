/**
 * Words batch task results in Simplified Chinese, keeping creation and editing apart through the
 * _edit_ keys. Four failed edits read 编辑失败 (4 个), with no success figure.
 */
export default {
  batch_tasks: {
    action_label: '批量操作',
    card_title: {
      all_failed: '批量创建失败 ({{count}} 个)',
      partial_success: '已创建 {{success}}/{{total}} 个任务',
      all_success: '已创建 {{count}} 个任务',
      all_edit_failed: '编辑失败 ({{count}} 个)',
      partial_edit_success: '已编辑 {{success}}/{{total}} 个任务',
      all_edit_success: '已编辑 {{count}} 个任务',
    },
    stats: {
      success: '成功 {{count}}',
      failed: '失败 {{count}}',
      total: '共 {{count}}',
    },
  },
};
