export default {
  batch_tasks: {
    action_label: 'Tâches en lot',
    card_title: {
      all_failed: 'Échec de la création ({{count}} tâches)',
      partial_success: '{{success}}/{{total}} tâches créées',
      all_success: '{{count}} tâches créées',
      all_edit_failed: 'Échec de la modification ({{count}} tâches)',
      partial_edit_success: '{{success}}/{{total}} tâches modifiées',
      all_edit_success: '{{count}} tâches modifiées',
    },
    stats: {
      success: 'Réussi {{count}}',
      failed: 'Échoué {{count}}',
      total: 'Total {{count}}',
    },
  },
};
