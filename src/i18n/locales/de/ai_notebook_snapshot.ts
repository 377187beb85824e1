export default {
  ai_notebook_snapshot: {
    card_title: '📓 Wöchentlicher Notizbuch-Schnappschuss',
    archive_button: '📚 Frühere Schnappschüsse',
    archive_title: 'Archiv der Notizbuch-Schnappschüsse',
    archive_empty_subtitle: 'Dein erster wöchentlicher Schnappschuss kommt am nächsten Montag.',
    snapshot_screen_title: 'Notizbuch-Schnappschuss',
    highlights_label: 'Wochen-Highlights',
  },
};
