/**
 * Words the plan list, its tabs, its states and the delete prompt. A plan without tasks has its
 * own phrase instead of "0 tasks", and the prompt warns that deletion can't be undone.
 */
export default {
  plans: {
    active_plans_label: 'Active Plans',
    task_count: '{{count}} tasks',
    no_tasks: 'No linked tasks',
    delete_title: 'Delete Plan',
    delete_confirm: 'Are you sure you want to delete this plan? This action cannot be undone.',
    delete_failed: 'Failed to delete plan',
    tab: {
      plan: 'Plan',
      execution: 'Execution',
    },
    status: {
      draft: 'Draft',
      active: 'Active',
      completed: 'Completed',
      archived: 'Archived',
    },
  },
};
