export default {
  projects: {
    title: '프로젝트',
    project: '프로젝트',
    due_date: '마감일: {{date}}',
    milestones_section: '마일스톤 ({{count}})',
    milestone_target: '목표일: {{date}}',
    milestone_completed: '완료일: {{date}}',
    tasks_section: '작업 ({{completed}}/{{total}})',
    adding_tasks: '{{count}}개 작업 추가 중...',
    tasks_added_count: '{{count}}개 작업이 추가되었습니다',
    form_title_new: '새 프로젝트',
    focus_invested_hours: '누적 투입: {{hours}}시간',
    focus_hours_short: '{{hours}}시간',
    milestones_title: '마일스톤',
    days_left: '{{count}}일 남음',
    days_overdue: '{{count}}일 지남',
  },
};
