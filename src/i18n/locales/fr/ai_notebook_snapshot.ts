/**
 * French texts for weekly notebook snapshots and their archive. Three failures are kept apart: no
 * week was given, no snapshot exists for it, or loading failed. The empty archive promises the
 * first snapshot for the following Monday.
 */
export default {
  ai_notebook_snapshot: {
    card_title: '📓 Instantané hebdomadaire du carnet',
    view_snapshot: "Voir l'instantané",
    archive_button: '📚 Instantanés précédents',
    archive_title: 'Archives des instantanés du carnet',
    archive_empty_title: 'Aucun instantané pour le moment',
    archive_empty_subtitle: 'Votre premier instantané hebdomadaire arrivera lundi prochain.',
    snapshot_screen_title: 'Instantané du carnet',
    highlights_label: 'Faits marquants de la semaine',
    error_missing_week: 'Paramètre de semaine manquant',
    error_not_found: 'Instantané introuvable',
    error_load_failed: "Échec du chargement de l'instantané",
    button_back: 'Retour',
  },
};
