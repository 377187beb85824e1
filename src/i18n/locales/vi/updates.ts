/**
 * Words app updates in Vietnamese for two situations: a version already downloaded that needs a
 * restart, and one to be fetched, with separate button texts for iOS and Android. A manual check
 * ends as found, latest or failed. The latest text adds its own "v", so version 1.4.0 with build
 * 210 shows "v1.4.0 (210)".
 */
export default {
  updates: {
    new_version_title: 'Phiên Bản Mới Khả Dụng',
    new_version_message:
      'Phiên bản mới đã được tải xuống. Khởi động lại ứng dụng để trải nghiệm các tính năng và cải tiến mới nhất.',
    update_now: 'Cập Nhật Ngay',
    update_later: 'Cập Nhật Sau',
    reopen_message: 'Bản cập nhật sẽ áp dụng ở lần mở tiếp theo',
    got_it: 'Đã hiểu',
    news_seen: 'Đã hiểu',
    view_more: 'Xem thêm',
    app_update_title: 'Phiên Bản Mới {{version}}',
    app_update_message: 'Chúng tôi khuyến nghị cập nhật để có trải nghiệm tốt nhất',
    app_update_button_ios: 'Đến App Store',
    app_update_button_android: 'Cập Nhật Ngay',
    remind_later: 'Nhắc Sau',
    check_update_found: 'Tìm Thấy Phiên Bản Mới',
    check_update_found_desc: 'Phiên bản {{version}} hiện đã khả dụng',
    check_update_latest: 'Đã Cập Nhật',
    check_update_latest_desc: 'Phiên bản hiện tại v{{version}} ({{buildNumber}})',
    check_update_failed: 'Kiểm Tra Cập Nhật Thất Bại',
    check_update_failed_desc: 'Vui lòng kiểm tra kết nối mạng và thử lại',
  },
};
