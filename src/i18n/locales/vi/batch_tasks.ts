export default {
  batch_tasks: {
    action_label: 'Nhiệm vụ hàng loạt',
    card_title: {
      all_failed: 'Tạo thất bại ({{count}} nhiệm vụ)',
      partial_success: 'Đã tạo {{success}}/{{total}} nhiệm vụ',
      all_success: 'Đã tạo {{count}} nhiệm vụ',
      all_edit_failed: 'Chỉnh sửa thất bại ({{count}} nhiệm vụ)',
      partial_edit_success: 'Đã chỉnh sửa {{success}}/{{total}} nhiệm vụ',
      all_edit_success: 'Đã chỉnh sửa {{count}} nhiệm vụ',
    },
    stats: {
      success: 'Thành công {{count}}',
      failed: 'Thất bại {{count}}',
      total: 'Tổng cộng {{count}}',
    },
  },
};
