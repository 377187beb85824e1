/**
 * Provides Vietnamese captions for habits, daily and weekly reports, routines and focus sessions
 * shown as chat responses. Habit states keep separate keys even where the wording coincides:
 * `already_checked_in` and `completed` both read "Đã Hoàn Thành", so the displayed text cannot be
 * used to tell states apart. The focus group separates session state (running, paused, ended) from
 * timer mode (Pomodoro or counting up).
 */
export default {
  chat_responses: {
    habit: {
      checked_in: 'Đã Điểm Danh',
      already_checked_in: 'Đã Hoàn Thành',
      today_completed: 'Đã Xong Hôm Nay',
      pending: 'Đang Chờ',
      completed: 'Đã Hoàn Thành',
      frequency: {
        daily: 'Hàng Ngày',
        weekly: 'Hàng Tuần',
      },
    },
    daily_report: {
      title: 'Nhật Ký Hôm Nay',
      view_report: 'Xem Báo Cáo',
    },
    weekly_report: {
      title: 'Báo Cáo Hàng Tuần',
      view_report: 'Xem Báo Cáo Tuần',
    },
    routine_flow: {
      title: 'Thói Quen Hôm Nay',
      view_routine: 'Xem Thói Quen',
    },
    focus: {
      title: 'Tập trung',
      focusing: 'Đang tập trung',
      paused: 'Đã tạm dừng',
      ended: 'Đã kết thúc',
      pomodoro: 'Pomodoro',
      countup: 'Đếm giờ',
    },
  },
};
