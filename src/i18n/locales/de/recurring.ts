/**
 * Words the archiving and restoring of recurring tasks in German. The banner promises that an
 * archived template creates no new instances, so it depends on the scheduling keeping to that.
 */
export default {
  recurring: {
    archive_button: 'Archivieren',
    unarchive_button: 'Wiederherstellen',
    archived_banner: 'Archiviert. Es werden keine neuen Instanzen erstellt.',
    view_archived_link: 'Archivierte wiederkehrende Aufgaben anzeigen',
    archived_screen_title: 'Archivierte wiederkehrende Aufgaben',
    archived_load_failed_desc: 'Zum Aktualisieren nach unten ziehen',
    detail: {
      next_instance: 'Nächste',
    },
  },
};
