/**
 * Supplies the Italian text for the weekly report, from its empty, loading and error states to
 * section headings, mood labels and statistics. Relative weeks have fixed wording for the current
 * and previous week; weeks_ago is worded in the plural and so suits counts from 2, with 3 giving
 * "3 settimane fa". Generating and regenerating have separate actions and failure messages. The
 * daily strings put a label before a ready-made {{value}}, so units must already be in that value.
 * In top_task.meta, time "2h" and completions 4 give "2h · 4x".
 */
export default {
  weekly_report: {
    title: 'Report Settimanale',
    loading: 'Caricamento report...',
    week: {
      this_week: 'Questa settimana',
      last_week: 'Settimana scorsa',
      weeks_ago: '{{count}} settimane fa',
    },
    empty: {
      title: 'Nessun report settimanale',
      subtitle: 'Tocca sotto per generare il report IA di questa settimana',
      no_category_data: 'Nessun dato categoria',
      no_task_data: 'Nessun dato attività',
    },
    action: {
      generate: 'Genera report',
      regenerate: 'Rigenera',
      regenerating: 'Rigenerazione...',
    },
    fallback: {
      label: 'Esempio',
    },
    section: {
      overview: 'Messaggio di Corvanta',
      data_insights: 'Approfondimenti dati',
      daily_recap: 'Riepilogo giornaliero',
      ai_insights: 'Approfondimenti IA',
      next_week: 'Piano prossima settimana',
    },
    mood: {
      up: 'Forte',
      steady: 'Stabile',
      down: 'Basso',
    },
    daily: {
      focus_time: 'Focus {{value}}',
      tasks_done: 'Attività {{value}}',
      chat_messages: 'Chat {{value}}',
      habit_checkins: 'Abitudini {{value}}',
    },
    stats: {
      focus: 'Tempo di focus',
      tasks: 'Attività',
      habits: 'Abitudini',
    },
    top_task: {
      meta: '{{time}} · {{completions}}x',
    },
    footer: {
      generated_at: 'Preparato con cura da Corvanta AI · {{date}}',
    },
    error: {
      load_failed: 'Impossibile caricare il report settimanale',
      no_activity: 'Non abbastanza attività questa settimana',
      generate_failed: 'Impossibile generare il report settimanale',
      regenerate_failed: 'Impossibile rigenerare il report settimanale',
    },
    subsection: {
      category_stats: 'Statistiche per categoria',
      top_tasks: 'Attività principali',
      schedule: 'Programma',
      goals: 'Obiettivi',
      suggestions: 'Suggerimenti',
    },
  },
};
