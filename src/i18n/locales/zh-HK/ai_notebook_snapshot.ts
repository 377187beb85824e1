/**
 * Labels the weekly notebook snapshot, its archive and its errors in Hong Kong Chinese. A missing
 * week parameter and a week without a snapshot have different messages.
 */
export default {
  ai_notebook_snapshot: {
    card_title: '📓 本週筆記本快照',
    view_snapshot: '查看快照',
    archive_button: '📚 歷史快照',
    archive_title: '筆記本快照檔案',
    archive_empty_title: '暫無快照',
    archive_empty_subtitle: '第一份每週快照將在下個週一推送給你。',
    snapshot_screen_title: '筆記本快照',
    highlights_label: '本週亮點',
    error_missing_week: '缺少週參數',
    error_not_found: '找不到該週快照',
    error_load_failed: '載入快照失敗',
    button_back: '返回',
  },
};
