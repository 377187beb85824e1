export default {
  chat_bubble: {
    title: 'Chat-Blasenfarben',
    preview_ai_message: 'Hallo! Wie kann ich dir helfen?',
    preview_user_message: 'Danke!',
  },
};
