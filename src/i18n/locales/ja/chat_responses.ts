/**
 * Gives Japanese text to the cards shown in chat replies: habits, daily and weekly reports, the
 * routine and focus sessions. Within habit, already_checked_in and completed share one wording,
 * while pending means not yet done. The focus states distinguish running, paused and ended.
 */
export default {
  chat_responses: {
    habit: {
      checked_in: 'チェックイン済み',
      already_checked_in: '完了済み',
      today_completed: '今日完了',
      pending: '未完了',
      completed: '完了済み',
      frequency: {
        daily: '毎日',
        weekly: '毎週',
      },
    },
    daily_report: {
      title: '今日の日記',
      view_report: 'レポートを見る',
    },
    weekly_report: {
      title: '週間レポート',
      view_report: '週間レポートを見る',
    },
    routine_flow: {
      title: '今日のルーティン',
      view_routine: 'ルーティンを見る',
    },
    focus: {
      title: 'フォーカス',
      focusing: '集中中',
      paused: '一時停止中',
      ended: '終了',
      pomodoro: 'ポモドーロ',
      countup: 'カウントアップ',
    },
  },
};
