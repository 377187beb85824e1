/**
 * French result texts for adding several items at once. Titles with a noun need singular and
 * plural forms; the partial one shows only a ratio, so 3 of 5 gives "(3/5)".
 */
export default {
  batch_cabinet: {
    action_label: 'Ajout en lot terminé',
    card_title: {
      all_success: {
        one: 'Ajout en lot réussi ({{count}} article)',
        other: 'Ajout en lot réussi ({{count}} articles)',
      },
      partial_success: 'Succès partiel ({{success}}/{{total}})',
      all_failed: {
        one: "Échec de l'ajout en lot ({{count}} article)",
        other: "Échec de l'ajout en lot ({{count}} articles)",
      },
    },
    stats: {
      success: 'Réussi {{count}}',
      failed: 'Échoué {{count}}',
      total: 'Total {{count}}',
    },
  },
};
