/**
 * German text for the weekly notebook snapshot: the card that opens it, the archive of earlier
 * ones and the snapshot screen. Its three errors keep apart a week that was not given, a snapshot
 * that was not found and a load that failed.
 */
export default {
  ai_notebook_snapshot: {
    card_title: '📓 Wöchentlicher Notizbuch-Schnappschuss',
    view_snapshot: 'Schnappschuss ansehen',
    archive_button: '📚 Frühere Schnappschüsse',
    archive_title: 'Frühere Schnappschüsse',
    archive_empty_title: 'Noch keine Schnappschüsse',
    archive_empty_subtitle: 'Dein erster wöchentlicher Schnappschuss kommt am nächsten Montag.',
    snapshot_screen_title: 'Notizbuch-Schnappschuss',
    highlights_label: 'Wochen-Highlights',
    error_missing_week: 'Keine Woche angegeben',
    error_not_found: 'Schnappschuss nicht gefunden',
    error_load_failed: 'Schnappschuss konnte nicht geladen werden',
    button_back: 'Zurück',
  },
};
