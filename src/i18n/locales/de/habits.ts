/**
 * German text for the habit list, check-in, history, details and archive. `weekdays` is keyed from
 * '0' for Sunday to '6' for Saturday, the numbering that JavaScript's `getDay()` returns, so its
 * keys must not be shifted to a Monday start. A habit checked in twice out of three times reads
 * "Einchecken (2/3)".
 */
export default {
  habits: {
    title: 'Meine Gewohnheiten',
    empty_subtitle: 'Klicke auf den "+"-Button oben rechts um deine erste Gewohnheit zu erstellen!',
    checkin_dialog: {
      title: 'Check-in geschafft! 🎉',
    },
    history: {
      total: '{{count}} insgesamt',
    },
    sections: {
      todo_today: 'Offen',
      checked_today: 'Erledigt',
      daily_title: 'Heute',
      weekly_title: 'Diese Woche',
    },
    detail: {
      title: 'Gewohnheitsdetails',
      weekly_habit: '{{days}} Tage pro Woche',
      check_in_with_count: 'Einchecken ({{count}}/{{target}})',
      week_label: '{{year}}-KW{{week}}',
      checkin_count: '{{count}} Tage eingecheckt',
      month_format: '{{month}} {{year}}',
      weekdays: {
        '0': 'So',
        '1': 'Mo',
        '2': 'Di',
        '3': 'Mi',
        '4': 'Do',
        '5': 'Fr',
        '6': 'Sa',
      },
    },
    archived: {
      title: 'Archivierte Gewohnheiten',
      view_link: 'Archiv anzeigen ({{count}})',
    },
  },
};
