/**
 * Labels Simplified Chinese chat cards for habits, reports, routines and focus. The focus group
 * mixes session states, such as paused and ended, with two timer kinds: pomodoro and counting up.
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
        weekly: '每周',
      },
    },
    daily_report: {
      title: '今日日记',
      view_report: '查看报告',
    },
    weekly_report: {
      title: '周报',
      view_report: '查看周报',
    },
    routine_flow: {
      title: '今日流程',
      view_routine: '查看流程',
    },
    focus: {
      title: '专注',
      focusing: '专注中',
      paused: '已暂停',
      ended: '已结束',
      pomodoro: '番茄钟',
      countup: '正计时',
    },
  },
};
