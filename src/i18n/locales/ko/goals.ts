export default {
  goals: {
    title: '목표',
    project_count: '{{count}}개 프로젝트',
    project_count_plural: '{{count}}개 프로젝트',
    target_date: '목표일: {{date}}',
    projects_section: '프로젝트 ({{count}})',
    tasks_count: '{{completed}}/{{total}} 작업',
    category_career: '경력',
    category_health: '건강',
    category_finance: '재정',
    category_personal: '개인',
    category_learning: '학습',
    category_relationships: '관계',
    category_travel: '여행',
    category_creative: '창작',
    category_life: '생활',
  },
};
