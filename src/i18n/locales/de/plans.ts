/**
 * Covers the German plan view: task count, the two tabs, the states and the delete confirmation.
 * The delete text tells the user that the step can't be undone, so it holds only while deletion is
 * final.
 */
export default {
  plans: {
    active_plans_label: 'Aktive Pläne',
    task_count: '{{count}} Aufgaben',
    no_tasks: 'Keine verknüpften Aufgaben',
    delete_title: 'Plan löschen',
    delete_confirm:
      'Möchten Sie diesen Plan wirklich löschen? Diese Aktion kann nicht rückgängig gemacht werden.',
    delete_failed: 'Plan konnte nicht gelöscht werden',
    tab: {
      plan: 'Plan',
      execution: 'Ausführung',
    },
    status: {
      draft: 'Entwurf',
      active: 'Aktiv',
      completed: 'Abgeschlossen',
      archived: 'Archiviert',
    },
  },
};
