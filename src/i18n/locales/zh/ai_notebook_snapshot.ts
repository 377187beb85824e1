/**
 * Words weekly notebook snapshots in Simplified Chinese, keeping apart a missing week parameter, a
 * week without a snapshot and a failed load.
 */
export default {
  ai_notebook_snapshot: {
    card_title: '📓 本周笔记本快照',
    view_snapshot: '查看快照',
    archive_button: '📚 历史快照',
    archive_title: '笔记本快照档案',
    archive_empty_title: '暂无快照',
    archive_empty_subtitle: '首份每周快照将在下个周一推送给你。',
    snapshot_screen_title: '笔记本快照',
    highlights_label: '本周亮点',
    error_missing_week: '缺少周参数',
    error_not_found: '未找到该周快照',
    error_load_failed: '加载快照失败',
    button_back: '返回',
  },
};
