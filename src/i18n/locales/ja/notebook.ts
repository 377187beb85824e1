/**
 * Titles the notebook screen and its generate and export actions, with dated created and updated
 * lines.
 */
export default {
  notebook: {
    title: 'Corvanta ノートブック',
    button_title: 'Corvanta ノートブック',
    button_generate: 'ノートブックを生成',
    menu_export: 'Markdownをエクスポート',
    last_updated: '最終更新：{{date}}',
    created_at: '作成日：{{date}}',
  },
};
