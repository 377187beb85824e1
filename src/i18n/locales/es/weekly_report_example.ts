/**
 * Spanish sample content that reads like a finished weekly report. The pieces tell one story, so
 * edit them together: the insight places the best focus before noon and the suggestion puts the
 * hardest work first thing in the morning, while the summary's two important tasks match the
 * proposal and the demo, with the long walk as the lighter third. The greeting block instead tells
 * the user that a real report still has to be generated. Nothing here takes inserted values, so
 * the strings can be shown as they are.
 */
export default {
  weekly_report_example: {
    days: {
      mon: 'Lunes',
      tue: 'Martes',
      wed: 'Miércoles',
      weekend: 'Fin de semana',
    },
    summary: {
      greeting: 'Resumen semanal listo',
      what_happened: 'Tu informe semanal se está preparando. Genera uno nuevo para ver el análisis completo.',
      data_insight: 'Las perspectivas aparecerán cuando el informe esté generado.',
      highlight_1: 'Tu mejor tiempo de enfoque de la semana',
      highlight_2: 'Una rutina constante, día tras día',
    },
    projects: {
      main: 'Proyecto principal',
      learning: 'Plan de aprendizaje',
    },
    daily: {
      day_1: 'Buen comienzo: dos tareas hechas antes de que la semana se complicara.',
      day_2: 'Un día de enfoque profundo, con tu sesión más larga de la semana.',
      day_3: 'Con menos energía, y aun así avanzaste en lo importante.',
    },
    insights: {
      pattern_title: 'Tu patrón de productividad',
      pattern_content: 'Donde más te concentraste fue antes del mediodía.',
      strength_title: 'Tu fortaleza',
      strength_content: 'Tras un día lento, retomaste el ritmo a la mañana siguiente.',
    },
    data_insights: {
      top_task_1: 'Redactar la propuesta',
      top_task_2: 'Revisar el diseño',
      top_task_3: 'Terminar la lección tres',
    },
    next_week: {
      summary:
        'La próxima semana trae dos tareas importantes y espacio alrededor. Date un respiro entre una y otra - también cuenta.',
      task_1: 'Enviar la propuesta',
      task_2: 'Preparar la demo',
      task_3: 'Dar un paseo largo',
      suggestion_1: 'Deja lo más difícil para la primera hora de la mañana.',
      suggestion_2: 'Reserva una tarde para lo que surja.',
      reminder: 'Paso a paso. Lo estás haciendo bien.',
    },
  },
};
