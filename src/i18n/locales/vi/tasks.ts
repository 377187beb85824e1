/**
 * Carries the Vietnamese wording for tasks: categories, dates, priorities, subtasks, statistics
 * and completion notes. Key spelling matters: priorities and statuses are upper case, categories
 * lower case, timer modes camel case. The weekday list starts on Sunday, so index 0 is "CN" and
 * index 1 is "T2", the order of JavaScript's getDay. Dates put the month first: month 3, day 15
 * and 09:00 give "3/15 09:00". The three decomposition stages are numbered from 0 in the order
 * they read. The empty-subtasks text quotes the AI button's label, so rename both together. Double
 * line breaks separate a question from its consequence.
 */
export default {
  tasks: {
    title: 'Nhiệm Vụ',
    medication_complete_success_desc: 'Đã đánh dấu {{name}}.',
    categories: {
      work: 'Công Việc',
      health: 'Sức Khỏe',
      personal: 'Cá Nhân',
      finance: 'Tài Chính',
      learning: 'Học Tập',
      admin: 'Hành Chính',
      shopping: 'Mua Sắm',
      social: 'Xã Hội',
      home: 'Gia Đình',
      travel: 'Du Lịch',
      creative: 'Sáng Tạo',
      family: 'Gia Đình',
      hobby: 'Sở Thích',
      entertainment: 'Giải Trí',
      other: 'Khác',
    },
    date_format: {
      today: 'Hôm nay {{time}}',
      tomorrow: 'Ngày mai {{time}}',
      yesterday: 'Hôm qua {{time}}',
      weekday: '{{weekday}} {{time}}',
      date: '{{month}}/{{day}} {{time}}',
      completed_today: 'Hoàn thành hôm nay {{time}}',
      completed_yesterday: 'Hoàn thành hôm qua {{time}}',
      completed_weekday: 'Hoàn thành {{weekday}} {{time}}',
      completed_date: 'Hoàn thành {{month}}/{{day}} {{time}}',
      weekdays: ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7'],
    },
    priority: {
      LOW: 'Ưu Tiên Thấp',
      MEDIUM: 'Ưu Tiên Trung Bình',
      HIGH: 'Ưu Tiên Cao',
      URGENT: 'Khẩn Cấp',
    },
    actions: {
      confirm_delete_message:
        'Bạn có chắc muốn xóa nhiệm vụ "{{title}}" không?\n\nHành động này không thể hoàn tác.',
    },
    detail: {
      back_on_track: 'Bắt kịp lịch',
      completion_rate: 'Hoàn thành: {{rate}}%',
      ai_decompose: 'AI Chia Nhỏ Thông Minh',
      decompose_stage_0: 'Đang đọc nhiệm vụ...',
      decompose_stage_1: 'Đang chia thành các bước nhỏ...',
      decompose_stage_2: 'Đang sắp xếp thứ tự...',
      ai_decompose_message:
        'Dùng AI để chia nhỏ nhiệm vụ "{{title}}"?\n\nAI sẽ phân tích nội dung nhiệm vụ và tự động tạo danh sách nhiệm vụ phụ chi tiết.',
      decompose_mode_complex: 'Quá Phức Tạp',
      decompose_mode_atomic: 'Không Biết Bắt Đầu Từ Đâu',
      decompose_result: 'AI đã tạo {{count}} nhiệm vụ phụ chi tiết cho bạn',
      clear_subtasks_message:
        'Bạn có chắc muốn xóa tất cả nhiệm vụ phụ của "{{title}}" không?\n\nThao tác này sẽ xóa {{count}} nhiệm vụ phụ và không thể khôi phục.',
      clear_result: 'Đã xóa thành công {{count}} nhiệm vụ phụ',
      subtask_delete_confirm_message:
        'Bạn có chắc muốn xóa nhiệm vụ phụ "{{title}}" không?\n\nHành động này không thể hoàn tác.',
      no_subtasks_desc:
        'Nhấn nút "AI Chia Nhỏ Thông Minh" bên trên để AI tạo danh sách nhiệm vụ phụ chi tiết cho bạn',
      tab_subtasks: 'Nhiệm Vụ Phụ',
      focus_invested: 'Bạn đã dành {{duration}} cho nhiệm vụ này rồi!',
      mode_labels: {
        focus: 'Tập Trung',
        shortBreak: 'Nghỉ Ngắn',
        longBreak: 'Nghỉ Dài',
        countup: 'Đếm Lên',
      },
    },
    status: {
      PENDING: 'Đang Chờ',
      IN_PROGRESS: 'Đang Thực Hiện',
      COMPLETED: 'Đã Hoàn Thành',
      CANCELLED: 'Đã Hủy',
    },
    stats: {
      tasks_completed: 'Đã hoàn thành {{count}} nhiệm vụ',
      week_completion_rate: 'Tỷ lệ hoàn thành tuần {{rate}}%',
      weekly_focus_time: 'Thời gian tập trung {{time}} | {{percentage}}% Mục Tiêu',
    },
    filter: {
      overdue_show_older: 'Xem thêm {{count}} việc quá hạn cũ hơn',
      ai_reschedule_message:
        'Tôi có {{count}} nhiệm vụ quá hạn cần sắp xếp lại. Vui lòng giúp tôi xử lý chúng.',
      category_prefix: 'Danh Mục',
      project_prefix: 'Dự Án',
    },
    heatmap: {
      completed_tasks: '{{date}} hoàn thành {{count}} nhiệm vụ',
    },
    completion_note: {
      title: 'Xong rồi! 🎉',
      subtitle: 'Bạn đã hoàn thành "{{title}}"',
      chat_done: 'Mình vừa làm xong.',
      chat_done_named: 'Mình vừa hoàn thành “{{title}}”.',
    },
  },
};
