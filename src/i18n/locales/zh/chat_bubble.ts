/**
 * Labels bubble colours for main and other chats, with preview lines.
 */
export default {
  chat_bubble: {
    title: '聊天气泡颜色',
    main_chat: '主聊天',
    other_chat: '其他聊天',
    text_color: '文字颜色',
    shade: '明暗',
    preview_ai_message: '你好！有什么可以帮你的吗？',
    preview_user_message: '好的，谢谢！',
  },
};
