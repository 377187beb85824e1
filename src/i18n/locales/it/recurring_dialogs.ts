/**
 * Exports two top-level groups instead of one, covering the edit and delete questions for
 * recurring tasks in Italian.
 */
export default {
  recurring_edit_dialog: {
    title: 'Aggiornare le attività future?',
    yes: 'Sì',
    no: 'No',
  },
  recurring_delete_dialog: {
    title: "Questa è un'attività ricorrente",
    message: 'Eliminare solo questa o anche tutte quelle future?',
    this_only: 'Elimina solo questa attività',
    all_future: 'Elimina tutte le future',
  },
};
