export default {
  plans: {
    delete_confirm:
      'Möchten Sie diesen Plan wirklich löschen? Diese Aktion kann nicht rückgängig gemacht werden.',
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
