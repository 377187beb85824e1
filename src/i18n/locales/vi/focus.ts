/**
 * Provides Vietnamese text for focus sessions: encouragement, messages sent to the chat in the
 * user's voice, and statistics. Compact durations abbreviate days, hours and minutes to "n", "g"
 * and "ph", so 1 hour 30 minutes becomes "1g 30ph", while the `_only` forms spell the unit out, as
 * in "2 giờ". `week_days` is ordered from Monday to Sunday, so index 0 is "T2"; reordering it
 * would mislabel days. `tasks_per_day` starts with a space so it can directly follow a number.
 * `last_n_periods` takes a translated unit: 4 and `unit_week` give "4 tuần gần nhất". The 25
 * minutes in `focus_summary_prompt` are fixed text.
 */
export default {
  focus: {
    hours_short: 'g',
    minutes_short: 'ph',
    no_task_ok: 'OK',
    get_stuck_fallback:
      'Cảm thấy bị kẹt đôi khi là bình thường. Hít thở sâu, có thể bắt đầu với bước nhỏ nhất, hoặc nghỉ ngắn. Nhớ rằng, mọi tiến bộ nhỏ đều có giá trị!',
    pep_talk_fallback:
      'Hít thở sâu và tập trung vào khoảnh khắc hiện tại. Bạn làm được! Bạn chắc chắn có thể hoàn thành nhiệm vụ này!',
    countup_pep_talk_fallback:
      'Bắt đầu phiên tập trung tự do của bạn! Không áp lực thời gian, chỉ tập trung vào khoảnh khắc hiện tại. Mỗi phút bạn đầu tư đều có giá trị!',
    countup_stuck_fallback:
      'Gặp khó khăn trong tập trung tự do là bình thường. Hãy thử nhìn từ góc độ khác, hoặc nghỉ ngơi rồi quay lại. Nhớ rằng, linh hoạt là bản chất của tập trung tự do!',
    countup_stuck_chat_message:
      'Tôi đang gặp khó khăn trong phiên tập trung tự do, muốn nói chuyện về điều đó',
    stuck_chat_message: 'Tôi đang gặp khó khăn với nhiệm vụ này và muốn nói chuyện về điều đó',
    focus_complete_title: 'Tập Trung Hoàn Thành! 🎉',
    focus_summary_prompt: 'Tóm tắt những gì bạn đã hoàn thành trong 25 phút này?',
    focus_completion_chat_message:
      'Tôi vừa hoàn thành phiên Pomodoro tập trung {{focusDuration}} phút cho "{{taskTitle}}", {{userSummary}}',
    dialogs: {
      pep_talk: {
        ai_coach: 'Huấn Luyện Viên AI Corvanta',
      },
      stuck_support: {
        ai_coach: 'Huấn Luyện Viên AI Corvanta',
      },
    },
    settings: {
      title: 'Cài Đặt Tập Trung',
      hours_unit: 'giờ',
    },
    insights: {
      title: 'Phân Tích Dữ Liệu',
      tagline: 'Một cái nhìn vào KPIs → Xu hướng → Cấu trúc → Thông tin hữu ích',
      kpi_title: 'Ảnh Chụp KPI',
      quality_title: 'Chất Lượng & Ổn Định',
      goals_title: 'Mục Tiêu & Phần Thưởng',
      kpi_week_progress: 'Tuần Này vs Mục Tiêu',
      total: 'Tổng Cộng',
      duration_minutes: '{{count}} ph',
      duration_hours: '{{hours}}g {{minutes}}ph',
      duration_hours_only: '{{hours}} giờ',
      duration_days: '{{days}}n {{hours}}g',
      duration_days_only: '{{days}} ngày',
      week_days: ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN'],
      avg_daily_focus: 'Tập Trung TB Hàng Ngày',
      capacity_footer_weeks: '{{count}} tuần gần nhất',
      capacity_footer_months: '{{count}} tháng gần nhất',
      capacity_footer_years: '{{count}} năm gần nhất',
      last_n_periods: '{{count}} {{unit}} gần nhất',
      unit_week: 'tuần',
      unit_month: 'tháng',
      unit_year: 'năm',
      this_week_range: 'Tuần Này ({{range}})',
      last_week_range: 'Tuần Trước ({{range}})',
      energy_vs_focus: 'Năng Lượng vs Tập Trung',
      avg_30d: 'TB 30 Ngày',
      ai_summary_placeholder: 'Corvanta AI đang phân tích các mẫu tập trung của bạn...',
      ai_summary_minutes_ago: '{{minutes}} phút trước',
      ai_summary_hours_ago: '{{hours}} giờ trước',
      ai_summary_days_ago: '{{days}} ngày trước',
      sessions_completed: '{{count}} phiên',
      focused_minutes: '{{count}} phút',
      focused_sprints: '{{count}} đợt tập trung',
      category_home: 'Gia Đình',
      category_family: 'Gia Đình',
      baseline_label: 'Cơ sở:',
      current_label: 'Hiện tại:',
      change_label: 'Thay đổi:',
      avg_daily_tasks: 'TB Hoàn Thành Hàng Ngày',
      tasks_per_day: ' nhiệm vụ/ngày',
      task_completion_footer_weeks: '{{count}} tuần gần nhất',
      task_completion_footer_months: '{{count}} tháng gần nhất',
      task_completion_footer_years: '{{count}} năm gần nhất',
    },
    components: {
      urgent_priority: 'KHẨN CẤP',
    },
    history: {
      title: 'Lịch Sử Tập Trung',
    },
    completion: {
      chat_message_line1: 'Tôi vừa tập trung được {{duration}} phút.',
      habit_chat_message_line1:
        'Tôi vừa hoàn thành phiên tập trung {{duration}} phút cho thói quen "{{habitTitle}}" của mình.',
      chat_message_line2: 'Nhiệm vụ phụ hiện tại: {{subtaskTitle}}.',
      chat_message_line3: 'Tiến độ nhiệm vụ: {{completedCount}}/{{totalCount}} nhiệm vụ phụ hoàn thành.',
      chat_message_subtasks_header: 'Trạng thái tất cả nhiệm vụ phụ:',
      chat_message_line4: 'Suy nghĩ và cảm nhận của tôi: {{summary}}',
    },
  },
};
