/**
 * Words the project screens in Vietnamese, covering milestones, tasks, project memory, invested
 * focus time and deadlines. A deadline has three cases: days left, due today and days overdue. The
 * overdue text already says "late", so its count is meant to be positive: 3 gives "Trễ 3 ngày".
 * Focus time has a labelled form, "Đã đầu tư: 4g", and a short one, "4 giờ".
 */
export default {
  projects: {
    title: 'Dự Án',
    due_date: 'Hạn: {{date}}',
    milestones_section: 'Các Mốc ({{count}})',
    milestone_target: 'Mục tiêu: {{date}}',
    milestone_completed: 'Hoàn thành: {{date}}',
    tasks_section: 'Nhiệm Vụ ({{completed}}/{{total}})',
    adding_tasks: 'Đang thêm {{count}} nhiệm vụ...',
    tasks_added_count: 'Đã thêm thành công {{count}} nhiệm vụ',
    view_memory: 'Bộ nhớ dự án',
    memory_empty:
      'Chưa có bộ nhớ dự án. Tiếp tục trò chuyện với Corvanta, AI sẽ xây dựng bộ nhớ cho dự án này từ các cuộc trò chuyện của bạn.',
    memory_hint:
      'Corvanta AI duyệt lại các cuộc trò chuyện của bạn mỗi đêm và cập nhật bộ nhớ dự án tương ứng.',
    label_title: 'Tiêu Đề *',
    others: 'Khác',
    focus_invested_hours: 'Đã đầu tư: {{hours}}g',
    focus_hours_short: '{{hours}} giờ',
    tasks_title: 'Công việc',
    memory_blocker: 'Vướng mắc',
    memory_open_question: 'Chưa rõ',
    milestones_title: 'Cột mốc',
    days_left: 'Còn {{count}} ngày',
    due_today: 'Hạn hôm nay',
    days_overdue: 'Trễ {{count}} ngày',
    not_set: 'Chưa đặt',
  },
};
