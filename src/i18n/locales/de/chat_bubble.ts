/**
 * German text for the chat bubble colour settings, with separate entries for the main chat and
 * other chats and two sample messages for the preview.
 */
export default {
  chat_bubble: {
    title: 'Chat-Blasenfarben',
    main_chat: 'Haupt-Chat',
    other_chat: 'Andere Chats',
    text_color: 'Textfarbe',
    shade: 'Helligkeit',
    preview_ai_message: 'Hallo! Wie kann ich dir helfen?',
    preview_user_message: 'Danke!',
  },
};
