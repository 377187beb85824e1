/**
 * Provides Japanese text for weekly notebook snapshots, covering the card, the archive and a
 * single snapshot. A missing week, a snapshot not found and a failed load each have their own
 * message.
 */
export default {
  ai_notebook_snapshot: {
    card_title: '📓 今週のノートブックスナップショット',
    view_snapshot: 'スナップショットを見る',
    archive_button: '📚 過去のスナップショット',
    archive_title: 'ノートブックスナップショット一覧',
    archive_empty_title: 'スナップショットはまだありません',
    archive_empty_subtitle: '最初の週次スナップショットは来週月曜日に届きます。',
    snapshot_screen_title: 'ノートブックスナップショット',
    highlights_label: '今週のハイライト',
    error_missing_week: '週が指定されていません',
    error_not_found: 'スナップショットが見つかりません',
    error_load_failed: 'スナップショットの読み込みに失敗しました',
    button_back: '戻る',
  },
};
