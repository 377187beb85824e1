/**
 * German text for the result card of a batch add, with one title for each outcome. Three successes
 * out of five give "Teilweise erfolgreich (3/5)", while the other two titles take a single count.
 */
export default {
  batch_cabinet: {
    action_label: 'Stapelhinzufügen abgeschlossen',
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
