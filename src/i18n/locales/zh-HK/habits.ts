/**
 * Labels habits, check-ins, history and archiving. Weekday keys are strings from "0" for Sunday to
 * "6" for Saturday, so shifting them would misname the days. A habit done once of three times
 * shows "打卡 (1/3)", and year 2024 with week 7 gives "2024-Week7", a label that keeps the English
 * word.
 */
export default {
  habits: {
    title: '我的習慣',
    empty_title: '還沒有任何習慣',
    checkin_dialog: {
      title: '打卡完成！🎉',
    },
    history: {
      total: '共 {{count}} 次',
      today: '今天',
      yesterday: '昨天',
    },
    sections: {
      todo_today: '待打卡',
      checked_today: '已打卡',
      daily_title: '今日',
      weekly_title: '本週',
    },
    detail: {
      title: '習慣詳情',
      weekly_habit: '每週 {{days}} 天',
      check_in: '打卡',
      check_in_with_count: '打卡 ({{count}}/{{target}})',
      habit_deleted: '習慣已被刪除，正在返回清單頁面',
      week_label: '{{year}}-Week{{week}}',
      checkin_count: '已打卡 {{count}} 天',
      month_format: '{{year}}年{{month}}月',
      weekdays: {
        '0': '週日',
        '1': '週一',
        '2': '週二',
        '3': '週三',
        '4': '週四',
        '5': '週五',
        '6': '週六',
      },
    },
    archived: {
      title: '已封存習慣',
      view_link: '查看已封存（{{count}}）',
    },
  },
};
