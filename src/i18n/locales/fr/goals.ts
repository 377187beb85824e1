/**
 * Supplies the French wording for goals and their categories. Callers fill placeholders by name,
 * so a translation must keep those names: completed 2 and total 5 give "2/5 tâches".
 * `project_count` and `project_count_plural` take the same {{count}} and differ in the noun
 * ending.
 */
export default {
  goals: {
    title: 'Objectifs',
    project_count: '{{count}} projet',
    project_count_plural: '{{count}} projets',
    target_date: 'Date cible : {{date}}',
    projects_section: 'Projets ({{count}})',
    tasks_count: '{{completed}}/{{total}} tâches',
    category_career: 'Carrière',
    category_health: 'Santé',
    category_finance: 'Finances',
    category_personal: 'Personnel',
    category_learning: 'Apprentissage',
    category_relationships: 'Relations',
    category_travel: 'Voyage',
    category_creative: 'Créatif',
    category_life: 'Vie',
  },
};
