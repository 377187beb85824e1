/**
 * Holds two namespaces, one per dialog: editing asks yes or no, deleting chooses between one task
 * and all future ones.
 */
export default {
  recurring_edit_dialog: {
    title: '¿Actualizar tareas futuras?',
    yes: 'Sí',
    no: 'No',
  },
  recurring_delete_dialog: {
    title: 'Esta es una tarea recurrente',
    message: '¿Eliminar solo esta o también todas las futuras?',
    this_only: 'Eliminar solo esta tarea',
    all_future: 'Eliminar todas las futuras',
  },
};
