/**
 * French result texts for consuming several items at once. Each item reports what was used and
 * what is left, and the participle agrees with the count: 1 gives "1 consommé", 3 gives "3
 * consommés". Under CLDR plural rules French puts 0 in the singular form too.
 */
export default {
  batch_consume: {
    action_label: 'Consommation en lot terminée',
    item_status: {
      consumed: { one: '{{count}} consommé', other: '{{count}} consommés' },
      remaining: { one: '{{count}} restant', other: '{{count}} restants' },
    },
    card_title: {
      all_success: {
        one: 'Consommation en lot réussie ({{count}} article)',
        other: 'Consommation en lot réussie ({{count}} articles)',
      },
      partial_success: 'Succès partiel ({{success}}/{{total}})',
      all_failed: {
        one: 'Échec de la consommation en lot ({{count}} article)',
        other: 'Échec de la consommation en lot ({{count}} articles)',
      },
    },
    stats: {
      success: 'Réussi {{count}}',
      failed: 'Échoué {{count}}',
      total: 'Total {{count}}',
    },
  },
};
