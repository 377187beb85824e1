/**
 * Provides French text for plans, their tabs and their deletion prompt. Status words agree with
 * the masculine "plan", so "Terminé" and "Archivé" can't be swapped with the feminine forms used
 * for pages.
 */
export default {
  plans: {
    active_plans_label: 'Plans actifs',
    task_count: '{{count}} tâches',
    no_tasks: 'Aucune tâche associée',
    delete_title: 'Supprimer le plan',
    delete_confirm: 'Êtes-vous sûr de vouloir supprimer ce plan ? Cette action est irréversible.',
    delete_failed: 'Échec de la suppression du plan',
    tab: {
      plan: 'Plan',
      execution: 'Exécution',
    },
    status: {
      draft: 'Brouillon',
      active: 'Actif',
      completed: 'Terminé',
      archived: 'Archivé',
    },
  },
};
