/**
 * German text for the result card of batch task work, with parallel titles for creating and
 * editing. Full success and full failure are objects with `one` and `other` forms, so a count of 1
 * reads "1 Aufgabe erstellt" and 3 reads "3 Aufgaben erstellt". The partial titles are plain
 * strings with `success` and `total`, so a reader of `card_title` has to handle both shapes.
 */
export default {
  batch_tasks: {
    action_label: 'Stapel-Aufgaben',
    card_title: {
      all_failed: {
        one: 'Erstellung fehlgeschlagen ({{count}} Aufgabe)',
        other: 'Erstellung fehlgeschlagen ({{count}} Aufgaben)',
      },
      partial_success: '{{success}}/{{total}} Aufgaben erstellt',
      all_success: { one: '{{count}} Aufgabe erstellt', other: '{{count}} Aufgaben erstellt' },
      all_edit_failed: {
        one: 'Bearbeitung fehlgeschlagen ({{count}} Aufgabe)',
        other: 'Bearbeitung fehlgeschlagen ({{count}} Aufgaben)',
      },
      partial_edit_success: '{{success}}/{{total}} Aufgaben bearbeitet',
      all_edit_success: { one: '{{count}} Aufgabe bearbeitet', other: '{{count}} Aufgaben bearbeitet' },
    },
    stats: {
      success: 'Erfolgreich {{count}}',
      failed: 'Fehlgeschlagen {{count}}',
      total: 'Gesamt {{count}}',
    },
  },
};
