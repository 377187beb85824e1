/**
 * Gives French text for the weekly report, from generation and errors to its sections and
 * statistics. This week and last week have fixed wordings, so `weeks_ago` is meant for a count of
 * 2 or more: 3 gives "Il y a 3 semaines". The `daily` strings put a label before {{value}}, which
 * must arrive ready to display, as in "Focus 2h". In `top_task.meta`, the "x" is part of the text,
 * so time "3h" and completions 4 give "3h · 4x". `section` names the main blocks and `subsection`
 * the headings within the report, so "Aperçus" and "Objectifs" live at different levels.
 */
export default {
  weekly_report: {
    title: 'Rapport Hebdomadaire',
    loading: 'Chargement du rapport...',
    week: {
      this_week: 'Cette semaine',
      last_week: 'Semaine dernière',
      weeks_ago: 'Il y a {{count}} semaines',
    },
    empty: {
      title: 'Aucun rapport hebdomadaire',
      subtitle: 'Appuyez ci-dessous pour générer le rapport IA de cette semaine',
      no_category_data: 'Aucune donnée de catégorie',
      no_task_data: 'Aucune donnée de tâche',
    },
    action: {
      generate: 'Générer le rapport',
      regenerate: 'Régénérer',
      regenerating: 'Régénération...',
    },
    fallback: {
      label: 'Exemple',
    },
    section: {
      overview: 'Message de Corvanta',
      data_insights: 'Aperçus des données',
      daily_recap: 'Récap quotidien',
      ai_insights: 'Aperçus IA',
      next_week: 'Plan de la semaine prochaine',
    },
    mood: {
      up: 'Fort',
      steady: 'Stable',
      down: 'Faible',
    },
    daily: {
      focus_time: 'Focus {{value}}',
      tasks_done: 'Tâches {{value}}',
      chat_messages: 'Chat {{value}}',
      habit_checkins: 'Habitudes {{value}}',
    },
    stats: {
      focus: 'Temps de focus',
      tasks: 'Tâches',
      habits: 'Habitudes',
    },
    top_task: {
      meta: '{{time}} · {{completions}}x',
    },
    footer: {
      generated_at: 'Préparé avec soin par Corvanta AI · {{date}}',
    },
    error: {
      load_failed: 'Échec du chargement du rapport hebdomadaire',
      no_activity: "Pas assez d'activité cette semaine",
      generate_failed: 'Échec de la génération du rapport hebdomadaire',
      regenerate_failed: 'Échec de la régénération du rapport hebdomadaire',
    },
    subsection: {
      category_stats: 'Stats par catégorie',
      top_tasks: 'Tâches principales',
      schedule: 'Planning',
      goals: 'Objectifs',
      suggestions: 'Suggestions',
    },
  },
};
