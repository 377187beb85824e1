export default {
  weekly_report: {
    title: 'Wochenbericht',
    fallback: {
      label: 'Beispiel',
    },
    section: {
      overview: 'Corvantas Nachricht',
    },
    mood: {
      up: 'Stark',
    },
    daily: {
      chat_messages: 'Chat {{value}}',
    },
    footer: {
      generated_at: 'Mit Sorgfalt erstellt von Corvanta AI · {{date}}',
    },
  },
};
