/**
 * French texts for calendar sync; the success line takes five separate counts, and items that
 * failed are reported apart.
 */
export default {
  calendar_sync: {
    title: 'Synchronisation du calendrier',
    sync_success_detail:
      'Importés {{imported}}, exportés {{exported}}, mis à jour {{updated}}, supprimés {{deleted}}, ignorés {{skipped}}',
    sync_failed_items: 'Éléments non synchronisés : {{count}}',
    sync_settings: 'Réglages de synchronisation',
  },
};
