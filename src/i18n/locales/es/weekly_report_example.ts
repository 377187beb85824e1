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
    },
    projects: {
      main: 'Proyecto principal',
      learning: 'Plan de aprendizaje',
    },
    insights: {
      pattern_title: 'Tu patrón de productividad',
      strength_title: 'Tu fortaleza',
    },
  },
};
