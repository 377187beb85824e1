export default {
  plans: {
    task_count: '{{count}} タスク',
    tab: {
      plan: 'プラン',
    },
  },
};
