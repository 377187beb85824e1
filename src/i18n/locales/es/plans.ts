/**
 * Spanish texts for plans, their two tabs and their four states. With a count of 3 the task label
 * reads "3 tareas"; a plan without linked tasks has its own sentence.
 */
export default {
  plans: {
    active_plans_label: 'Planes activos',
    task_count: '{{count}} tareas',
    no_tasks: 'No hay tareas vinculadas',
    delete_title: 'Eliminar plan',
    delete_confirm: '¿Estás seguro de que quieres eliminar este plan? Esta acción no se puede deshacer.',
    delete_failed: 'Error al eliminar el plan',
    tab: {
      plan: 'Plan',
      execution: 'Ejecución',
    },
    status: {
      draft: 'Borrador',
      active: 'Activo',
      completed: 'Completado',
      archived: 'Archivado',
    },
  },
};
