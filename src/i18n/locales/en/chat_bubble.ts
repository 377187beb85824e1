/**
 * Labels the color settings for chat bubbles and supplies a short sample exchange for the preview.
 */
export default {
  chat_bubble: {
    title: 'Chat Bubble Colors',
    main_chat: 'Main Chat',
    other_chat: 'Other Chat',
    text_color: 'Text Color',
    shade: 'Brightness',
    preview_ai_message: 'Hi! How can I help you?',
    preview_user_message: 'Thanks!',
  },
};
