/**
 * Labels projects, milestones, tasks and project memory. Deadlines split into days left, due today
 * and overdue; the overdue text expects a positive count, so 3 gives "已逾期 3 天".
 */
export default {
  projects: {
    title: '專案',
    due_date: '截止日期：{{date}}',
    milestones_section: '里程碑 ({{count}})',
    milestone_target: '目標日期：{{date}}',
    milestone_completed: '完成日期：{{date}}',
    tasks_section: '任務 ({{completed}}/{{total}})',
    adding_tasks: '正在新增 {{count}} 個任務...',
    tasks_added_count: '已成功新增 {{count}} 個任務',
    memory_empty: '尚無專案記憶。繼續與 Corvanta 對話，AI 會根據聊天內容自動整理這個專案的記憶。',
    memory_hint: 'Corvanta AI 會每天晚上整理你的對話，並更新相關的專案記憶。',
    focus_invested_hours: '累計投入：{{hours}} 小時',
    focus_hours_short: '{{hours}} 小時',
    days_left: '還剩 {{count}} 天',
    due_today: '今天截止',
    days_overdue: '已逾期 {{count}} 天',
  },
};
