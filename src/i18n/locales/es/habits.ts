/**
 * Spanish wording for the habit list, check-ins, late check-ins, details and the archive. Weekday
 * keys run from '0' for Sunday to '6' for Saturday, the same numbering as JavaScript's getDay(),
 * so reordering them to start on Monday would shift every label. The check-in button can show
 * progress, as in 'Registrar (1/3)'. Week labels add no padding: year 2025 and week 7 give
 * '2025-Semana7'. The month format expects a month name that is already in Spanish.
 */
export default {
  habits: {
    title: 'Mis Hábitos',
    empty_title: 'Sin hábitos aún',
    empty_subtitle: '¡Haz clic en el botón "+" en la esquina superior derecha para crear tu primer hábito!',
    checkin_success: '¡Registro exitoso!',
    checkin_dialog: {
      title: '¡Registro completado! 🎉',
      placeholder: 'Cómo te sentiste hoy...',
      save: 'Guardar nota',
    },
    history: {
      title: 'Historial de registros',
      total: '{{count}} en total',
      backfill: 'Registrar retroactivo',
      no_note: '(sin nota)',
    },
    backfill_dialog: {
      title: 'Registro retroactivo',
    },
    sections: {
      todo_today: 'Pendiente',
      checked_today: 'Hecho',
    },
    badge: {
      daily_done: '¡Meta diaria lograda!',
    },
    detail: {
      title: 'Detalles del Hábito',
      weekly_habit: '{{days}} días por semana',
      check_in: 'Registrar',
      check_in_with_count: 'Registrar ({{count}}/{{target}})',
      week_label: '{{year}}-Semana{{week}}',
      checkin_count: '{{count}} días registrados',
      month_format: '{{month}} {{year}}',
      stats: {
        current_streak: 'Racha Actual',
        longest_streak: 'Racha Más Larga',
      },
      weekdays: {
        '0': 'Dom',
        '1': 'Lun',
        '2': 'Mar',
        '3': 'Mié',
        '4': 'Jue',
        '5': 'Vie',
        '6': 'Sáb',
      },
    },
    edit: {
      done: 'Listo',
    },
    archived: {
      title: 'Hábitos archivados',
      restore: 'Restaurar',
      view_link: 'Ver archivados ({{count}})',
    },
  },
};
