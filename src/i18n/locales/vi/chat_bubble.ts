/**
 * Labels the chat bubble colour settings in Vietnamese and supplies one sample message per side,
 * assistant and user, for the preview.
 */
export default {
  chat_bubble: {
    title: 'Màu Bong Bóng Chat',
    main_chat: 'Chat Chính',
    other_chat: 'Chat Khác',
    text_color: 'Màu Chữ',
    shade: 'Độ sáng',
    preview_ai_message: 'Xin chào! Tôi có thể giúp gì cho bạn?',
    preview_user_message: 'Cảm ơn!',
  },
};
