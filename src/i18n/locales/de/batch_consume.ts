/**
 * German text for the result card of a batch consumption. Each item can show both what was used
 * and what is left, for example "2 verbraucht" and "3 übrig", and the card title depends on
 * whether all, some or none succeeded.
 */
export default {
  batch_consume: {
    action_label: 'Stapelverbrauch abgeschlossen',
    item_status: {
      consumed: '{{count}} verbraucht',
      remaining: '{{count}} übrig',
    },
    card_title: {
      all_success: 'Stapel erfolgreich verbraucht ({{count}} Artikel)',
      partial_success: 'Teilweise erfolgreich ({{success}}/{{total}})',
      all_failed: 'Stapelverbrauch fehlgeschlagen ({{count}} Artikel)',
    },
    stats: {
      success: 'Erfolgreich {{count}}',
      failed: 'Fehlgeschlagen {{count}}',
      total: 'Gesamt {{count}}',
    },
  },
};
