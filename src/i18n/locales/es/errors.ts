/**
 * Spanish wording for failures across the app: missing pages, crashed screens, permissions,
 * calendar access and requests. The api group has one message per kind of operation, each asking
 * the user to try again, plus a bare 'Error desconocido' for when nothing more is known. The two
 * Apple sign-in messages cover different cases, a platform other than iOS and a device where the
 * feature is unavailable. Despite its general key, permission_title names the microphone, so it
 * does not suit other permissions.
 */
export default {
  errors: {
    export_data_message: 'La función de exportación de datos está en desarrollo...',
    load_failed: 'Error de Carga',
    permission_title: 'Permiso del Micrófono',
    not_found_title: '¡Ups!',
    not_found_message: 'Esta página no existe',
    go_home: 'Ir a la página principal',
    screen_failed: 'Esta página ha tropezado',
    screen_failed_desc: 'Todo lo demás sigue funcionando. Inténtalo de nuevo o vuelve al inicio.',
    operation_failed: 'Error de operación',
    calendar_permission_message:
      'Corvanta necesita acceder a tu calendario para sincronizar las tareas, así podrás verlas y gestionarlas en el calendario del sistema.',
    network_request_failed: 'Error en la solicitud de red',
    sync_failed: 'Error de sincronización',
    calendar_auth_cancelled: 'Se canceló la autorización de Google Calendar',
    api: {
      fetch_failed: 'No se pudo cargar. Inténtalo de nuevo.',
      create_failed: 'No se pudo crear. Inténtalo de nuevo.',
      update_failed: 'No se pudo actualizar. Inténtalo de nuevo.',
      delete_failed: 'No se pudo eliminar. Inténtalo de nuevo.',
      save_failed: 'No se pudo guardar. Inténtalo de nuevo.',
      request_failed: 'La solicitud falló. Inténtalo de nuevo.',
      unknown: 'Error desconocido',
    },
    auth: {
      apple_ios_only: 'Iniciar sesión con Apple solo está disponible en iOS',
      apple_unavailable: 'Iniciar sesión con Apple no está disponible en este dispositivo',
    },
  },
};
