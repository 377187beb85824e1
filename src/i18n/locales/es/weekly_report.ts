/**
 * Spanish texts for the weekly report, from its empty and loading states to its sections,
 * statistics and errors. Week labels have fixed words for the current and previous week, and a
 * counted form for older ones, so 3 gives "Hace 3 semanas". First generation and regeneration have
 * separate button and error texts, and too little activity is worded apart from a failed
 * generation. Numbers and units arrive already formatted: a time of "2h" with 3 completions gives
 * "2h · 3x", where only the dot and the "x" come from here.
 */
export default {
  weekly_report: {
    title: 'Informe Semanal',
    loading: 'Cargando informe...',
    week: {
      this_week: 'Esta semana',
      last_week: 'Semana pasada',
      weeks_ago: 'Hace {{count}} semanas',
    },
    empty: {
      title: 'Sin informe semanal',
      subtitle: 'Toca abajo para generar el informe IA de esta semana',
      no_category_data: 'Sin datos de categoría',
      no_task_data: 'Sin datos de tareas',
    },
    action: {
      generate: 'Generar informe',
      regenerate: 'Regenerar',
      regenerating: 'Regenerando...',
    },
    fallback: {
      label: 'Ejemplo',
    },
    section: {
      overview: 'Mensaje de Corvanta',
      data_insights: 'Perspectivas de datos',
      daily_recap: 'Resumen diario',
      ai_insights: 'Perspectivas IA',
      next_week: 'Plan próxima semana',
    },
    mood: {
      up: 'Fuerte',
      steady: 'Estable',
      down: 'Bajo',
    },
    daily: {
      focus_time: 'Enfoque {{value}}',
      tasks_done: 'Tareas {{value}}',
      chat_messages: 'Chat {{value}}',
      habit_checkins: 'Hábitos {{value}}',
    },
    stats: {
      focus: 'Tiempo de enfoque',
      tasks: 'Tareas',
      habits: 'Hábitos',
    },
    top_task: {
      meta: '{{time}} · {{completions}}x',
    },
    footer: {
      generated_at: 'Elaborado con cariño por Corvanta AI · {{date}}',
    },
    error: {
      load_failed: 'Error al cargar el informe semanal',
      no_activity: 'No hay suficiente actividad esta semana',
      generate_failed: 'Error al generar el informe semanal',
      regenerate_failed: 'Error al regenerar el informe semanal',
    },
    subsection: {
      category_stats: 'Estadísticas por categoría',
      top_tasks: 'Tareas principales',
      schedule: 'Horario',
      goals: 'Objetivos',
      suggestions: 'Sugerencias',
    },
  },
};
