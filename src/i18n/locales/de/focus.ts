/**
 * German text for focus sessions, their statistics, history and the chat messages sent from them.
 * `week_days` is an array read by position and starts on Monday, so index 0 is "Mo"; reordering it
 * would mislabel days. Durations have three forms: 45 minutes give "45 Min", 90 give "1h 30m" and
 * 120 give "2 Stunden". `last_n_periods` takes its unit as a token, so 4 with `unit_week` reads
 * "letzte 4 Wochen". The stuck and completion messages are in the first person because they speak
 * for the user, and the leading blank in `tasks_per_day` parts it from the number before it.
 */
export default {
  focus: {
    title: 'Fokus',
    tab_history: 'Verlauf',
    hours_short: 'Std',
    minutes_short: 'Min',
    current_task: 'Aktuelle Aufgabe',
    no_task_ok: 'OK',
    countup_stuck_chat_message:
      'Ich habe einige Schwierigkeiten während meiner freien Fokus-Session, möchte darüber sprechen',
    stuck_chat_message: 'Ich habe Schwierigkeiten mit dieser Aufgabe und möchte darüber sprechen',
    focus_summary_prompt: 'Fasse zusammen, was du in diesen 25 Minuten erreicht hast?',
    modes: {
      countdown_label: 'Countdown',
    },
    dialogs: {
      stuck_support: {
        ai_coach: 'Corvanta KI-Coach',
      },
    },
    settings: {
      title: 'Fokus-Einstellungen',
      hours_unit: 'Stunden',
    },
    insights: {
      title: 'Daten-Einblicke',
      duration_minutes: '{{count}} Min',
      duration_hours: '{{hours}}h {{minutes}}m',
      duration_hours_only: '{{hours}} Stunden',
      week_days: ['Mo', 'Di', 'Mi', 'Do', 'Fr', 'Sa', 'So'],
      trend_line: 'Trend',
      capacity_footer_weeks: 'Letzte {{count}} Wochen',
      capacity_footer_months: 'Letzte {{count}} Monate',
      capacity_footer_years: 'Letzte {{count}} Jahre',
      last_n_periods: 'letzte {{count}} {{unit}}',
      unit_week: 'Wochen',
      this_week_range: 'Diese Woche ({{range}})',
      avg_30d: '30T Durchschn.',
      category_hobby: 'Hobby',
      baseline_label: 'Ausgangswert:',
      tasks_per_day: ' Aufgaben/Tag',
    },
    history: {
      title: 'Fokus-Verlauf',
      habit_label: 'Gewohnheit',
    },
    completion: {
      chat_message_line1: 'Ich habe gerade {{duration}} Minuten fokussiert.',
      habit_chat_message_line1:
        'Ich habe gerade {{duration}} Minuten für meine Gewohnheit "{{habitTitle}}" fokussiert.',
      chat_message_line3:
        'Aufgabenfortschritt: {{completedCount}}/{{totalCount}} Unteraufgaben abgeschlossen.',
      chat_message_subtasks_header: 'Status aller Unteraufgaben:',
      chat_message_line4: 'Meine Erkenntnisse und Reflexionen: {{summary}}',
    },
  },
};
