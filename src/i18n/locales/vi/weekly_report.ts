/**
 * Labels the weekly report in Vietnamese through its whole course: loading, empty, generating,
 * shown and failed. This week and last week have their own words, leaving the counted form for
 * older weeks: 2 gives "2 tuần trước". Loading, generating and regenerating fail with separate
 * messages, and too little activity has its own, so the user can tell a quiet week from a fault.
 * Top tasks join time and completions: "2g" and 3 give "2g · 3x". Daily figures take a finished
 * value, so any unit must already be in it.
 */
export default {
  weekly_report: {
    title: 'Báo Cáo Hàng Tuần',
    loading: 'Đang tải báo cáo...',
    week: {
      this_week: 'Tuần Này',
      last_week: 'Tuần Trước',
      weeks_ago: '{{count}} tuần trước',
    },
    empty: {
      title: 'Chưa Có Báo Cáo Hàng Tuần',
      subtitle: 'Nhấn bên dưới để tạo báo cáo AI tuần này',
      no_category_data: 'Không có dữ liệu danh mục',
      no_task_data: 'Không có dữ liệu nhiệm vụ',
    },
    action: {
      generate: 'Tạo Báo Cáo',
      regenerate: 'Tạo Lại',
      regenerating: 'Đang tạo lại...',
    },
    fallback: {
      label: 'Ví Dụ',
    },
    section: {
      overview: 'Ghi Chú Của Corvanta',
      data_insights: 'Thông Tin Dữ Liệu',
      daily_recap: 'Tóm Tắt Hàng Ngày',
      ai_insights: 'Thông Tin AI',
      next_week: 'Kế Hoạch Tuần Sau',
    },
    mood: {
      up: 'Mạnh Mẽ',
      steady: 'Ổn Định',
      down: 'Thấp',
    },
    daily: {
      focus_time: 'Tập trung {{value}}',
      tasks_done: 'Nhiệm vụ {{value}}',
      chat_messages: 'Chat {{value}}',
      habit_checkins: 'Thói quen {{value}}',
    },
    stats: {
      focus: 'Thời Gian Tập Trung',
      tasks: 'Nhiệm Vụ',
      habits: 'Thói Quen',
    },
    top_task: {
      meta: '{{time}} · {{completions}}x',
    },
    footer: {
      generated_at: 'Được Corvanta AI tạo với tâm huyết · {{date}}',
    },
    error: {
      load_failed: 'Không thể tải báo cáo hàng tuần',
      no_activity: 'Không đủ hoạt động trong tuần này',
      generate_failed: 'Không thể tạo báo cáo hàng tuần',
      regenerate_failed: 'Không thể tạo lại báo cáo hàng tuần',
    },
    subsection: {
      category_stats: 'Thống Kê Danh Mục',
      top_tasks: 'Nhiệm Vụ Hàng Đầu',
      schedule: 'Lịch Trình',
      goals: 'Mục Tiêu',
      suggestions: 'Gợi Ý',
    },
  },
};
