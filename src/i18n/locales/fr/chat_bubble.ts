/**
 * French texts for chat bubble colours, with a sample message from each side for the preview.
 */
export default {
  chat_bubble: {
    title: 'Couleurs des bulles',
    main_chat: 'Chat principal',
    other_chat: 'Autres chats',
    text_color: 'Couleur du texte',
    shade: 'Luminosité',
    preview_ai_message: 'Bonjour ! Comment puis-je vous aider ?',
    preview_user_message: 'Merci !',
  },
};
