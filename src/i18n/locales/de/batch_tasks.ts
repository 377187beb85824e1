export default {
  batch_tasks: {
    action_label: 'Stapel-Aufgaben',
    card_title: {
      all_failed: 'Erstellung fehlgeschlagen ({{count}} Aufgaben)',
      partial_success: '{{success}}/{{total}} Aufgaben erstellt',
      all_success: '{{count}} Aufgaben erstellt',
      all_edit_failed: 'Bearbeitung fehlgeschlagen ({{count}} Aufgaben)',
      partial_edit_success: '{{success}}/{{total}} Aufgaben bearbeitet',
      all_edit_success: '{{count}} Aufgaben bearbeitet',
    },
    stats: {
      success: 'Erfolgreich {{count}}',
      failed: 'Fehlgeschlagen {{count}}',
      total: 'Gesamt {{count}}',
    },
  },
};
