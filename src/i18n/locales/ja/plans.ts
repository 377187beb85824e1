export default {
  plans: {
    task_count: '{{count}} タスク',
  },
};
