/**
 * Supplies French text for habit check-ins, history, backfill and archives. Under
 * `detail.weekdays` the string keys run from '0' for Sunday to '6' for Saturday, the numbering of
 * JavaScript's `getDay()`, so reordering the labels would show wrong days. Values arrive by name:
 * count 1 and target 3 give "Valider (1/3)".
 */
export default {
  habits: {
    title: 'Mes habitudes',
    checkin_success: 'Validation réussie !',
    checkin_dialog: {
      title: 'Validation réussie ! 🎉',
    },
    history: {
      title: 'Historique des validations',
      total: '{{count}} au total',
    },
    backfill_dialog: {
      title: 'Validation rétroactive',
    },
    detail: {
      title: "Détails de l'habitude",
      weekly_habit: '{{days}} jours par semaine',
      check_in_with_count: 'Valider ({{count}}/{{target}})',
      week_label: '{{year}}-Semaine{{week}}',
      checkin_count: '{{count}} jours validés',
      month_format: '{{month}} {{year}}',
      stats: {
        current_streak: 'Série actuelle',
      },
      weekdays: {
        '0': 'Dim',
        '1': 'Lun',
        '2': 'Mar',
        '3': 'Mer',
        '4': 'Jeu',
        '5': 'Ven',
        '6': 'Sam',
      },
    },
    archived: {
      title: 'Habitudes archivées',
      view_link: 'Voir les archives ({{count}})',
    },
  },
};
