/**
 * Spanish wording for syncing tasks to a calendar: connecting a provider, granting access,
 * choosing or creating the destination, running a sync and clearing synced events. The detailed
 * success message needs five values together (imported, exported, updated, deleted, skipped), and
 * zeros read naturally, as in 'Importados 0, exportados 4'. The failed-items text puts its number
 * after a colon, so 1 and 5 both read correctly without plural forms. Creating a calendar by hand
 * and having one created automatically have different messages, because the second also tells the
 * user that it was selected. The clearing texts promise both event removal and a reset of the sync
 * state, so they must change if that action does.
 */
export default {
  calendar_sync: {
    title: 'Sincronización de calendario',
    provider_apple: 'Calendario de Apple',
    provider_system: 'Calendario del sistema',
    tap_to_change: 'Toca para cambiar el calendario de destino',
    provider_google: 'Google Calendar',
    connect_google: 'Conectar Google Calendar',
    google_connected: 'Google Calendar conectado',
    google_connect_failed: 'No se pudo conectar Google Calendar',
    hero_desc:
      'Por defecto, las tareas programadas de Corvanta se sincronizan en un calendario propio. Tienes filtros avanzados si necesitas más control.',
    permission_required: 'Se necesita acceso al calendario',
    permission_desc:
      'Permite que Corvanta acceda a tu calendario para sincronizar tareas como eventos. Tus tareas aparecerán en el calendario del sistema.',
    grant_permission: 'Permitir acceso',
    destination_desc:
      'Te recomendamos usar un calendario propio de Corvanta para mantener las tareas sincronizadas separadas de tus eventos personales.',
    recommended: 'Recomendado',
    direction_to_calendar: 'Corvanta → Calendario (unidireccional)',
    priority_high_urgent: 'Alta + Urgente',
    select_calendar: 'Seleccionar calendario',
    create_dedicated: 'Crear calendario de Corvanta',
    create_dedicated_desc: 'Crea un calendario propio para las tareas de Corvanta',
    no_calendars: 'No se encontraron calendarios editables',
    calendar_selected: 'Calendario seleccionado',
    calendar_select_failed: 'No se pudo seleccionar el calendario',
    calendar_created: 'Calendario de Corvanta creado',
    calendar_create_failed: 'No se pudo crear el calendario',
    dedicated_calendar_auto_created: 'Calendario de Corvanta creado y seleccionado',
    sync_now: 'Sincronizar ahora',
    sync_success: 'Sincronización completada',
    sync_success_detail:
      'Importados {{imported}}, exportados {{exported}}, actualizados {{updated}}, eliminados {{deleted}}, omitidos {{skipped}}',
    sync_failed: 'Error de sincronización',
    sync_failed_items: 'Elementos sin sincronizar: {{count}}',
    clear_data_desc:
      'Elimina del calendario seleccionado todos los eventos sincronizados por Corvanta y restablece el estado de sincronización.',
    clear_data_confirm_message:
      'Se eliminarán todos los eventos creados por Corvanta y se restablecerá el estado de sincronización.',
  },
};
