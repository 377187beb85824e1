/**
 * Gives Hong Kong day and project labels for a sample weekly report.
 */
export default {
  weekly_report_example: {
    days: {
      mon: '週一',
      tue: '週二',
      wed: '週三',
      weekend: '週末',
    },
    projects: {
      main: '主要專案',
      learning: '學習計劃',
    },
  },
};
