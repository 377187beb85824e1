export default {
  weekly_report_example: {
    days: {
      mon: '周一',
      tue: '周二',
      wed: '周三',
      weekend: '周末',
    },
    projects: {
      main: '主要项目',
      learning: '学习计划',
    },
  },
};
