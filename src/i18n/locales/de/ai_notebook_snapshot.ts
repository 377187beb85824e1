export default {
  ai_notebook_snapshot: {
    card_title: '📓 Wöchentlicher Notizbuch-Schnappschuss',
    archive_button: '📚 Frühere Schnappschüsse',
    archive_empty_subtitle: 'Dein erster wöchentlicher Schnappschuss kommt am nächsten Montag.',
    highlights_label: 'Wochen-Highlights',
  },
};
