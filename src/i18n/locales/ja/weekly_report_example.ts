export default {
  weekly_report_example: {
    days: {
      mon: '月曜日',
      tue: '火曜日',
      wed: '水曜日',
      weekend: '週末',
    },
    projects: {
      main: 'メインプロジェクト',
      learning: '学習計画',
    },
    daily: {
      day_1: '週の好スタート、タスクが順調に進行。',
    },
    next_week: {
      reminder: 'ペースを守って、一歩ずつ進みましょう。',
    },
  },
};
