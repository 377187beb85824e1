/**
 * Labels the bubble colour settings and supplies two sample preview messages.
 */
export default {
  chat_bubble: {
    title: '聊天氣泡顏色',
    main_chat: '主聊天',
    other_chat: '其他聊天',
    text_color: '文字顏色',
    shade: '明暗',
    preview_ai_message: '你好！有什麼可以幫你的嗎？',
    preview_user_message: '好的，謝謝！',
  },
};
