/**
 * Exports French text for two dialogs under two separate root keys, neither of them named after
 * the file. The edit dialog asks yes or no about future tasks; the delete dialog offers two
 * scopes, this task or the later ones too.
 */
export default {
  recurring_edit_dialog: {
    title: 'Mettre à jour les tâches futures ?',
    yes: 'Oui',
    no: 'Non',
  },
  recurring_delete_dialog: {
    title: 'Ceci est une tâche récurrente',
    message: 'Supprimer uniquement celle-ci, ou aussi toutes les suivantes ?',
    this_only: 'Supprimer cette tâche uniquement',
    all_future: 'Supprimer toutes les suivantes',
  },
};
