export default {
  batch_consume: {
    action_label: 'Tiêu Thụ Hàng Loạt Hoàn Thành',
    item_status: {
      consumed: 'Đã tiêu thụ {{count}}',
      remaining: 'Còn lại {{count}}',
    },
    card_title: {
      all_success: 'Tiêu Thụ Hàng Loạt Thành Công ({{count}} mục)',
      partial_success: 'Thành Công Một Phần ({{success}}/{{total}})',
      all_failed: 'Tiêu Thụ Hàng Loạt Thất Bại ({{count}} mục)',
    },
    stats: {
      success: 'Thành công {{count}}',
      failed: 'Thất bại {{count}}',
      total: 'Tổng cộng {{count}}',
    },
  },
};
