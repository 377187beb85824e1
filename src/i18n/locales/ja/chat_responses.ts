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
    },
    focus: {
      title: 'フォーカス',
      pomodoro: 'ポモドーロ',
      countup: 'カウントアップ',
    },
  },
};
