/**
 * Exports two top-level groups, one for the edit and one for the delete dialog of recurring tasks,
 * each looked up under its own name.
 */
export default {
  recurring_edit_dialog: {
    title: 'Zukünftige Aufgaben aktualisieren?',
    yes: 'Ja',
    no: 'Nein',
  },
  recurring_delete_dialog: {
    title: 'Dies ist eine wiederkehrende Aufgabe',
    message: 'Nur diese löschen oder auch alle zukünftigen?',
    this_only: 'Nur diese Aufgabe löschen',
    all_future: 'Alle zukünftigen löschen',
  },
};
