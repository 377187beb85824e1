export default {
  batch_cabinet: {
    action_label: 'Thêm Hàng Loạt Hoàn Thành',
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
