/**
 * Holds the Japanese wording for syncing tasks to a calendar, from the permission request to the
 * result and the reset. The direction label states one way, app to calendar. sync_success_detail
 * takes five separate counters, so a run with 2 exports and nothing else needs zeros for the other
 * four. Both clear_data strings promise the same two effects: synced events are deleted and sync
 * state is reset.
 */
export default {
  calendar_sync: {
    title: 'カレンダー同期',
    provider_apple: 'Apple カレンダー',
    provider_google: 'Google カレンダー',
    hero_desc:
      '日時のある Corvanta タスクは、標準で専用カレンダーに同期されます。細かく調整したいときは詳細フィルタを使えます。',
    permission_desc:
      'タスクを予定として同期するため、Corvanta にカレンダーへのアクセスを許可してください。タスクがシステムのカレンダーに表示されます。',
    destination_desc:
      '同期したタスクを個人の予定と分けておくため、Corvanta 専用カレンダーの利用をおすすめします。',
    direction_to_calendar: 'Corvanta → カレンダー（一方向）',
    time_range_week: '7日間',
    time_range_month: '30日間',
    priority_high_urgent: '高 + 緊急',
    create_dedicated: 'Corvanta カレンダーを作成',
    create_dedicated_desc: 'Corvanta のタスク専用カレンダーを作成します',
    calendar_created: 'Corvanta カレンダーを作成しました',
    dedicated_calendar_auto_created: 'Corvanta カレンダーを作成して選択しました',
    sync_success_detail:
      '取り込み {{imported}} 件、書き出し {{exported}} 件、更新 {{updated}} 件、削除 {{deleted}} 件、スキップ {{skipped}} 件',
    sync_failed_items: '{{count}} 件を同期できませんでした',
    clear_data_desc:
      '選択したカレンダーから Corvanta が同期した予定をすべて削除し、同期状態をリセットします。',
    clear_data_confirm_message: 'Corvanta が作成した予定をすべて削除し、同期状態をリセットします。',
  },
};
