/**
 * Gives the plan screens their Vietnamese labels, tabs, statuses and delete dialog. The
 * confirmation tells the user that deletion cannot be undone, so it must stay in step with what
 * deleting does.
 */
export default {
  plans: {
    active_plans_label: 'Kế Hoạch Đang Hoạt Động',
    task_count: '{{count}} nhiệm vụ',
    no_tasks: 'Không có nhiệm vụ được liên kết',
    delete_title: 'Xóa Kế Hoạch',
    delete_confirm: 'Bạn có chắc chắn muốn xóa kế hoạch này không? Hành động này không thể hoàn tác.',
    delete_failed: 'Không thể xóa kế hoạch',
    tab: {
      plan: 'Kế Hoạch',
      execution: 'Thực Hiện',
    },
    status: {
      draft: 'Nháp',
      active: 'Đang Hoạt Động',
      completed: 'Đã Hoàn Thành',
      archived: 'Đã Lưu Trữ',
    },
  },
};
