export default {
  weekly_report: {
    title: 'Informe Semanal',
    loading: 'Cargando informe...',
    week: {
      weeks_ago: 'Hace {{count}} semanas',
      this_week: 'Esta semana',
      last_week: 'Semana pasada',
    },
    empty: {
      title: 'Sin informe semanal',
      subtitle: 'Toca abajo para generar el informe IA de esta semana',
      no_category_data: 'Sin datos de categoría',
      no_task_data: 'Sin datos de tareas',
    },
    action: {
      generate: 'Generar informe',
      regenerating: 'Regenerando...',
      regenerate: 'Regenerar',
    },
    fallback: {
      label: 'Ejemplo',
    },
    section: {
      overview: 'Mensaje de Corvanta',
      ai_insights: 'Perspectivas IA',
      next_week: 'Plan próxima semana',
      data_insights: 'Perspectivas de datos',
      daily_recap: 'Resumen diario',
    },
    mood: {
      up: 'Fuerte',
      down: 'Bajo',
      steady: 'Estable',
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
