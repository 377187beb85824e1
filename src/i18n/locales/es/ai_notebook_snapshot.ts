/**
 * Words the weekly notebook snapshot in Spanish, with the same keys as the English version, so a
 * new text has to be added to both. The empty archive tells the user that the first snapshot comes
 * next Monday.
 */
export default {
  ai_notebook_snapshot: {
    card_title: '📓 Instantánea semanal del cuaderno',
    view_snapshot: 'Ver instantánea',
    archive_button: '📚 Instantáneas anteriores',
    archive_title: 'Archivo de instantáneas del cuaderno',
    archive_empty_title: 'Aún no hay instantáneas',
    archive_empty_subtitle: 'Tu primera instantánea semanal llegará el próximo lunes.',
    snapshot_screen_title: 'Instantánea del cuaderno',
    highlights_label: 'Aspectos destacados de la semana',
    error_missing_week: 'Falta el parámetro de semana',
    error_not_found: 'Instantánea no encontrada',
    error_load_failed: 'No se pudo cargar la instantánea',
    button_back: 'Volver',
  },
};
