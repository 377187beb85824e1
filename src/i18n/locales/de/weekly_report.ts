/**
 * Labels the German weekly report, from choosing a week and generating it to its sections,
 * statistics and errors. The current and previous week have their own texts, so weeks_ago is
 * needed from 2 upwards and its fixed plural "Wochen" fits. The daily templates add a label but no
 * unit, so value has to arrive formatted: "2 Std." gives "Fokus 2 Std.". Errors keep a week with
 * too little activity apart from a failed request, and a failed first generation apart from a
 * failed regeneration.
 */
export default {
  weekly_report: {
    title: 'Wochenbericht',
    loading: 'Bericht wird geladen...',
    week: {
      this_week: 'Diese Woche',
      last_week: 'Letzte Woche',
      weeks_ago: 'Vor {{count}} Wochen',
    },
    empty: {
      title: 'Noch kein Wochenbericht',
      subtitle: 'Tippe unten, um den KI-Bericht dieser Woche zu erstellen',
      no_category_data: 'Keine Kategoriedaten',
      no_task_data: 'Keine Aufgabendaten',
    },
    action: {
      generate: 'Bericht erstellen',
      regenerate: 'Neu erstellen',
      regenerating: 'Wird neu erstellt...',
    },
    fallback: {
      label: 'Beispiel',
    },
    section: {
      overview: 'Corvantas Nachricht',
      data_insights: 'Dateneinblicke',
      daily_recap: 'Tägliche Zusammenfassung',
      ai_insights: 'KI-Einblicke',
      next_week: 'Plan für nächste Woche',
    },
    mood: {
      up: 'Stark',
      steady: 'Stabil',
      down: 'Ruhig',
    },
    daily: {
      focus_time: 'Fokus {{value}}',
      tasks_done: 'Aufgaben {{value}}',
      chat_messages: 'Chat {{value}}',
      habit_checkins: 'Gewohnheiten {{value}}',
    },
    stats: {
      focus: 'Fokuszeit',
      tasks: 'Aufgaben',
      habits: 'Gewohnheiten',
    },
    top_task: {
      meta: '{{time}} · {{completions}}×',
    },
    footer: {
      generated_at: 'Mit Sorgfalt erstellt von Corvanta AI · {{date}}',
    },
    error: {
      load_failed: 'Wochenbericht konnte nicht geladen werden',
      no_activity: 'Diese Woche gab es noch zu wenig Aktivität',
      generate_failed: 'Wochenbericht konnte nicht erstellt werden',
      regenerate_failed: 'Wochenbericht konnte nicht neu erstellt werden',
    },
    subsection: {
      category_stats: 'Nach Kategorie',
      top_tasks: 'Top-Aufgaben',
      schedule: 'Zeitplan',
      goals: 'Ziele',
      suggestions: 'Vorschläge',
    },
  },
};
