/**
 * Words the goal screens in Japanese. The singular and plural project counts are identical because
 * Japanese nouns do not inflect for number.
 */
export default {
  goals: {
    title: '目標',
    project_count: '{{count}} プロジェクト',
    project_count_plural: '{{count}} プロジェクト',
    target_date: '目標日：{{date}}',
    projects_section: 'プロジェクト ({{count}})',
    tasks_count: '{{completed}}/{{total}} タスク',
    form_title_new: '新しい目標',
  },
};
