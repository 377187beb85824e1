/**
 * Supplies Vietnamese text for direct messages: the conversation list, user search, failure
 * notices and a feedback chooser. Each of the three feedback types (bug, feature, other) has a
 * matching `auto_reply_` message, so adding a type calls for both a label and a reply. The bug and
 * feature replies hold numbered questions in a single string, laid out by `\n` escapes; dropping
 * them would run the questions together. Empty results and failed loads have separate wording, so
 * a failure need not look like an empty inbox.
 */
export default {
  dm: {
    entry_title: 'Tin Nhắn Trực Tiếp',
    entry_desc: 'Trò chuyện với người dùng Corvanta khác.',
    list_title: 'Tin Nhắn Trực Tiếp',
    list_empty_title: 'Chưa có cuộc trò chuyện nào',
    list_empty_subtitle: 'Tìm kiếm người dùng để bắt đầu cuộc trò chuyện.',
    list_load_failed_title: 'Không thể tải tin nhắn',
    list_load_failed_desc: 'Vui lòng thử lại sau.',
    unknown_user: 'Người dùng không xác định',
    no_messages: 'Chưa có tin nhắn',
    search_placeholder: 'Tìm kiếm theo tên hoặc email',
    search_no_results: 'Không tìm thấy người dùng',
    create_failed_title: 'Không thể bắt đầu cuộc trò chuyện',
    create_failed_desc: 'Vui lòng thử lại sau.',
    feedback_bug: 'Báo Lỗi',
    feedback_feature: 'Yêu Cầu Tính Năng',
    feedback_other: 'Khác',
    auto_reply_bug:
      'Cảm ơn phản hồi của bạn! Vui lòng mô tả chi tiết vấn đề:\n\n1. Vấn đề là gì?\n2. Làm thế nào để tái hiện?\n3. Hành vi mong đợi là gì?\n\nẢnh chụp màn hình được hoan nghênh!',
    auto_reply_feature:
      'Cảm ơn đề xuất của bạn! Vui lòng mô tả tính năng bạn muốn:\n\n1. Bạn muốn đạt được điều gì?\n2. Điều này sẽ giải quyết vấn đề gì cho bạn?\n\nÝ tưởng của bạn rất quan trọng với chúng tôi!',
    auto_reply_other:
      'Xin chào! Tôi có thể giúp gì cho bạn? Hãy thoải mái chia sẻ câu hỏi hoặc suy nghĩ của bạn.',
    select_feedback_type: 'Chọn loại phản hồi',
  },
};
