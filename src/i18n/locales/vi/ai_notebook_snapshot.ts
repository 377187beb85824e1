export default {
  ai_notebook_snapshot: {
    card_title: '📓 Ảnh chụp Sổ tay tuần này',
    view_snapshot: 'Xem ảnh chụp',
    archive_button: '📚 Ảnh chụp trước',
    archive_title: 'Kho lưu trữ ảnh chụp Sổ tay',
    archive_empty_title: 'Chưa có ảnh chụp',
    archive_empty_subtitle: 'Ảnh chụp tuần đầu tiên của bạn sẽ đến vào thứ Hai tới.',
    snapshot_screen_title: 'Ảnh chụp Sổ tay',
    highlights_label: 'Điểm nổi bật tuần',
    error_missing_week: 'Thiếu tham số tuần',
    error_not_found: 'Không tìm thấy ảnh chụp',
    error_load_failed: 'Không tải được ảnh chụp',
    button_back: 'Quay lại',
  },
};
