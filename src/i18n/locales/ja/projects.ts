/**
 * Words project screens: dates, milestones, linked tasks, project memory and focus time. Due dates
 * split three ways, with due_today covering the zero case. A deadline 3 days ahead reads "残り 3 日",
 * one 3 days past reads "3 日超過", so the overdue count should be passed as a positive number.
 */
export default {
  projects: {
    project: 'プロジェクト',
    due_date: '期限：{{date}}',
    milestones_section: 'マイルストーン ({{count}})',
    milestone_target: '目標日：{{date}}',
    milestone_completed: '達成日：{{date}}',
    tasks_section: 'タスク ({{completed}}/{{total}})',
    adding_tasks: '{{count}}件のタスクを追加中...',
    tasks_added_count: '{{count}}件のタスクを追加しました',
    memory_empty:
      'プロジェクトメモリはまだありません。Corvanta との会話を続けると、AI が会話内容からこのプロジェクトのメモリを構築します。',
    memory_hint: 'Corvanta AI は毎晩あなたの会話を整理し、関連するプロジェクトメモリを更新します。',
    form_title_new: '新しいプロジェクト',
    focus_invested_hours: '累計投入：{{hours}}時間',
    focus_hours_short: '{{hours}}時間',
    due_today: '今日が期限',
    days_left: '残り {{count}} 日',
    days_overdue: '{{count}} 日超過',
  },
};
