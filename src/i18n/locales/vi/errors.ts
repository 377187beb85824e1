/**
 * Words failures for users in Vietnamese, from a broken screen and a calendar permission request
 * to API errors. The `api` group has one message per failed operation, each ending with an
 * invitation to try again, plus messages for bad or missing responses. `empty_response` and
 * `empty_server_response` describe the same condition, but the second also asks the user to retry,
 * so merging them would change what the user is told. `not_found`, `invalid_response` and
 * `unknown` state the problem without suggesting a retry.
 */
export default {
  errors: {
    screen_failed: 'Trang này gặp trục trặc',
    screen_failed_desc: 'Mọi thứ khác vẫn hoạt động. Hãy thử lại hoặc về trang chủ.',
    calendar_permission_message:
      'Corvanta cần quyền truy cập lịch để đồng bộ nhiệm vụ, giúp bạn xem và quản lý chúng ngay trong lịch hệ thống.',
    api: {
      fetch_failed: 'Không tải được. Bạn thử lại nhé.',
      create_failed: 'Không tạo được. Bạn thử lại nhé.',
      update_failed: 'Không cập nhật được. Bạn thử lại nhé.',
      delete_failed: 'Không xóa được. Bạn thử lại nhé.',
      save_failed: 'Không lưu được. Bạn thử lại nhé.',
      request_failed: 'Yêu cầu không thành công. Bạn thử lại nhé.',
      batch_failed: 'Thao tác hàng loạt không thành công. Bạn thử lại nhé.',
      not_found: 'Không tìm thấy',
      invalid_response: 'Máy chủ trả về dữ liệu không hợp lệ',
      empty_response: 'Máy chủ không trả về nội dung nào',
      unknown: 'Lỗi không xác định',
      empty_server_response: 'Máy chủ không trả về nội dung nào. Vui lòng thử lại.',
    },
  },
};
