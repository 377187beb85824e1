export default {
  chat_bubble: {
    title: 'Colori delle bolle',
    main_chat: 'Chat principale',
    other_chat: 'Altre chat',
    text_color: 'Colore del testo',
    shade: 'Luminosità',
    preview_ai_message: 'Ciao! Come posso aiutarti?',
    preview_user_message: 'Grazie!',
  },
};
