/**
 * Words the habit list, history and detail views in Simplified Chinese. The weekday keys are
 * strings from 0 for Sunday to 6 for Saturday, the numbering JavaScript's getDay uses, so shifting
 * them would mislabel days. Count 2 with target 8 reads 打卡 (2/8).
 */
export default {
  habits: {
    title: '我的习惯',
    empty_title: '还没有任何习惯',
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
      weekly_title: '本周',
    },
    detail: {
      title: '习惯详情',
      weekly_habit: '每周 {{days}} 天',
      check_in: '打卡',
      check_in_with_count: '打卡 ({{count}}/{{target}})',
      habit_deleted: '习惯已被删除，正在返回列表页面',
      week_label: '{{year}}-Week{{week}}',
      checkin_count: '已打卡 {{count}} 天',
      month_format: '{{year}}年{{month}}月',
      weekdays: {
        '0': '周日',
        '1': '周一',
        '2': '周二',
        '3': '周三',
        '4': '周四',
        '5': '周五',
        '6': '周六',
      },
    },
    archived: {
      title: '已归档习惯',
      view_link: '查看已归档（{{count}}）',
    },
  },
};
