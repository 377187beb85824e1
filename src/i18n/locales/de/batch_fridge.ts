/**
 * German text for the result card of a batch add to the fridge. Besides the titles for full,
 * partial and failed runs, it has an item status for entries that were merged.
 */
export default {
  batch_fridge: {
    action_label: 'Stapelhinzufügen abgeschlossen',
    item_status: {
      merged: 'Zusammengeführt',
    },
    card_title: {
      all_success: 'Stapel erfolgreich hinzugefügt ({{count}} Artikel)',
      partial_success: 'Teilweise erfolgreich ({{success}}/{{total}})',
      all_failed: 'Stapelhinzufügen fehlgeschlagen ({{count}} Artikel)',
    },
    stats: {
      success: 'Erfolgreich {{count}}',
      failed: 'Fehlgeschlagen {{count}}',
      total: 'Gesamt {{count}}',
    },
  },
};
