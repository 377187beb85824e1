/**
 * Labels the cards shown in chat for habits, reports, routines and focus sessions. Some habit
 * states share wording, such as already_checked_in and completed, yet keep separate keys so either
 * can change alone.
 */
export default {
  chat_responses: {
    habit: {
      checked_in: '已打卡',
      already_checked_in: '已完成',
      today_completed: '今日已完成',
      pending: '待完成',
      completed: '已完成',
      frequency: {
        daily: '每日',
        weekly: '每週',
      },
    },
    daily_report: {
      title: '今日日記',
      view_report: '查看報告',
    },
    weekly_report: {
      title: '週報',
      view_report: '查看週報',
    },
    routine_flow: {
      title: '今日流程',
      view_routine: '查看流程',
    },
    focus: {
      title: '專注',
      focusing: '專注中',
      paused: '已暫停',
      ended: '已結束',
      pomodoro: '番茄鐘',
      countup: '正計時',
    },
  },
};
