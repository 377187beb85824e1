/**
 * Supplies German texts for task lists, task details, filters and completion notes. Priority and
 * status are keyed by upper-case codes, so the keys have to match the stored values exactly, while
 * mode_labels uses camel-case keys. The weekdays array starts with Sunday at index 0, the
 * numbering of JavaScript's getDay(), so reordering it would shift the day names; index 3 gives
 * "Mi", which with 14:00 makes "Mi 14:00". The percent sign in weekly_focus_time belongs to the
 * template, so callers pass 80 and not "80%". The completion note has a variant with the task
 * title and one without.
 */
export default {
  tasks: {
    title: 'Aufgaben',
    untitled_task: 'Aufgabe ohne Titel',
    categories: {
      hobby: 'Hobby',
    },
    date_format: {
      today: 'Heute {{time}}',
      tomorrow: 'Morgen {{time}}',
      weekday: '{{weekday}} {{time}}',
      date: '{{month}}/{{day}} {{time}}',
      completed_today: 'Heute {{time}} abgeschlossen',
      completed_yesterday: 'Gestern {{time}} abgeschlossen',
      completed_weekday: '{{weekday}} {{time}} abgeschlossen',
      completed_date: '{{month}}/{{day}} {{time}} abgeschlossen',
      weekdays: ['So', 'Mo', 'Di', 'Mi', 'Do', 'Fr', 'Sa'],
    },
    section_labels: {
      older_completed: 'Früher abgeschlossen',
    },
    priority: {
      LOW: 'Niedrige Priorität',
      MEDIUM: 'Mittlere Priorität',
      HIGH: 'Hohe Priorität',
      URGENT: 'Dringend',
    },
    detail: {
      back_on_track: 'Wieder auf Kurs',
      ai_decompose: 'KI Smart-Aufteilung',
      decompose_mode_complex: 'Zu komplex',
      decompose_mode_atomic: 'Kann nicht anfangen',
      clear: 'Löschen',
      focus_history_edit_placeholder: 'Notizen für diese Session hinzufügen…',
      nice_job: 'Super!',
      mode_labels: {
        focus: 'Fokus',
        shortBreak: 'Kurze Pause',
        longBreak: 'Lange Pause',
        countup: 'Stoppuhr',
      },
    },
    status: {
      PENDING: 'Ausstehend',
      IN_PROGRESS: 'In Bearbeitung',
      COMPLETED: 'Abgeschlossen',
      CANCELLED: 'Abgebrochen',
    },
    stats: {
      weekly_focus_time: 'Fokuszeit {{time}} | {{percentage}}% Ziel',
    },
    filter: {
      pending: 'Zu erledigen',
      unfinished_tasks: 'Unerledigte Aufgaben',
      overdue_tasks_divider: 'Überfällige Aufgaben (Aufmerksamkeit erforderlich)',
      ai_reschedule: 'KI-Neuplanung',
      sort_filter: 'Sortieren nach',
      sort_default: 'Standard',
      category_prefix: 'Kategorie',
      project_prefix: 'Projekt',
    },
    completion_note: {
      title: 'Geschafft! 🎉',
      chat_done: 'Ich habe es gerade erledigt.',
      chat_done_named: 'Ich habe gerade „{{title}}“ erledigt.',
    },
  },
};
