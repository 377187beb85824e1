/**
 * Exports two top-level groups, shared words under common and sync messages under sync. The toast
 * strings nest: item_format builds one entry, list_separator joins entries, and synced wraps the
 * result. Three tasks and two habits give "3件のタスク、2件の習慣" after the "同期完了: " prefix. error has no
 * gap before detail, so that value must bring its own punctuation.
 */
export default {
  common: {
    etc: ' など',
    delete: '削除',
    ok: 'OK',
    processing: '処理中...',
    less: '少',
    more: '多',
    loading: '読み込み中...',
    untitled_habit: '名称未設定の習慣',
    items_count: '{{count}} 件のアイテム',
    remove: '削除',
  },
  sync: {
    toast: {
      checking: '更新を確認中...',
      syncing: '同期中...',
      syncing_type: '{{type}}を同期中...',
      up_to_date: 'データは最新です',
      synced: '同期完了: {{items}}',
      error: '同期失敗{{detail}}',
      item_format: '{{count}}件の{{type}}',
      list_separator: '、',
      type: {
        tasks: 'タスク',
        habits: '習慣',
        focus: '集中記録',
        fridge: '冷蔵庫',
        cabinet: 'キャビネット',
        messages: 'メッセージ',
        subscriptions: 'サブスクリプション',
      },
    },
    progress: {
      done: '同期完了',
    },
  },
};
