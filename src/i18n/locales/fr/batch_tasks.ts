/**
 * French result texts for creating or editing several tasks at once. Both operations have the same
 * three outcomes but separate wording, so 2 of 5 reads "2/5 tâches créées" or "2/5 tâches
 * modifiées". The totals below the title are shared by both.
 */
export default {
  batch_tasks: {
    action_label: 'Tâches en lot',
    card_title: {
      all_failed: {
        one: 'Échec de la création ({{count}} tâche)',
        other: 'Échec de la création ({{count}} tâches)',
      },
      partial_success: '{{success}}/{{total}} tâches créées',
      all_success: { one: '{{count}} tâche créée', other: '{{count}} tâches créées' },
      all_edit_failed: {
        one: 'Échec de la modification ({{count}} tâche)',
        other: 'Échec de la modification ({{count}} tâches)',
      },
      partial_edit_success: '{{success}}/{{total}} tâches modifiées',
      all_edit_success: { one: '{{count}} tâche modifiée', other: '{{count}} tâches modifiées' },
    },
    stats: {
      success: 'Réussi {{count}}',
      failed: 'Échoué {{count}}',
      total: 'Total {{count}}',
    },
  },
};
