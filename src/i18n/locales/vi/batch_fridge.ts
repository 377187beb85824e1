export default {
  batch_fridge: {
    action_label: 'Thêm Hàng Loạt Hoàn Thành',
    item_status: {
      merged: 'Đã gộp',
    },
    card_title: {
      all_success: 'Thêm Hàng Loạt Thành Công ({{count}} mục)',
      partial_success: 'Thành Công Một Phần ({{success}}/{{total}})',
      all_failed: 'Thêm Hàng Loạt Thất Bại ({{count}} mục)',
    },
    stats: {
      success: 'Thành công {{count}}',
      failed: 'Thất bại {{count}}',
      total: 'Tổng cộng {{count}}',
    },
  },
};
