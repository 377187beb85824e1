/**
 * Provides Italian text for plans: the list, linked tasks, deletion, two tabs and four status
 * labels. The delete confirmation warns that the action cannot be undone, so its wording depends
 * on deletion staying permanent.
 */
export default {
  plans: {
    active_plans_label: 'Piani attivi',
    task_count: '{{count}} attività',
    no_tasks: 'Nessuna attività collegata',
    delete_title: 'Elimina piano',
    delete_confirm: 'Sei sicuro di voler eliminare questo piano? Questa azione non può essere annullata.',
    delete_failed: 'Impossibile eliminare il piano',
    tab: {
      plan: 'Piano',
      execution: 'Esecuzione',
    },
    status: {
      draft: 'Bozza',
      active: 'Attivo',
      completed: 'Completato',
      archived: 'Archiviato',
    },
  },
};
