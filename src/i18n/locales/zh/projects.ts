export default {
  projects: {
    title: '项目',
    due_date: '截止日期：{{date}}',
    milestones_section: '里程碑 ({{count}})',
    milestone_target: '目标日期：{{date}}',
    milestone_completed: '完成日期：{{date}}',
    tasks_section: '任务 ({{completed}}/{{total}})',
    adding_tasks: '正在添加 {{count}} 个任务...',
    tasks_added_count: '已成功添加 {{count}} 个任务',
    memory_empty: '暂无项目记忆。继续与 Corvanta 对话，AI 会根据聊天内容自动整理这个项目的记忆。',
    memory_hint: 'Corvanta AI 会每天晚上整理你的对话，并更新相关的项目记忆。',
    focus_invested_hours: '累计投入：{{hours}}小时',
    focus_hours_short: '{{hours}}小时',
    days_left: '还剩 {{count}} 天',
    due_today: '今天截止',
    days_overdue: '已逾期 {{count}} 天',
  },
};
