export default {
  plans: {
    active_plans_label: '进行中的计划',
    task_count: '{{count}} 个任务',
    no_tasks: '暂无关联任务',
    delete_title: '删除计划',
    delete_confirm: '确定要删除这个计划吗？此操作无法撤销。',
    delete_failed: '删除计划失败',
    tab: {
      plan: '计划',
      execution: '执行',
    },
    status: {
      draft: '草稿',
      active: '进行中',
      completed: '已完成',
      archived: '已归档',
    },
  },
};
