/**
 * Spanish labels for choosing bubble colours, separately for the main chat and other chats, with
 * two sample messages for the preview.
 */
export default {
  chat_bubble: {
    title: 'Colores de burbujas',
    main_chat: 'Chat principal',
    other_chat: 'Otros chats',
    text_color: 'Color del texto',
    shade: 'Luminosidad',
    preview_ai_message: '¡Hola! ¿En qué puedo ayudarte?',
    preview_user_message: '¡Gracias!',
  },
};
