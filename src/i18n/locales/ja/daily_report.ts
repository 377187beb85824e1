/**
 * Labels the daily report screen, its two tabs and its Markdown copy and export actions.
 */
export default {
  daily_report: {
    title: 'デイリーレポート',
    menu_export: 'Markdownをエクスポート',
    share_cover_message: 'Corvantaで今日の日記カバーを生成しました',
    generated_at: '生成日時: {{date}}',
    tab_journal: 'ジャーナル',
    tab_records: '記録',
    copy_markdown: 'Markdownをコピー',
  },
};
