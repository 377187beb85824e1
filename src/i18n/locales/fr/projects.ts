/**
 * Words projects, milestones and deadlines in French. `days_left` and `days_overdue` hold `one`
 * and `other` as nested keys, so the choice of form lies in the key path: count 1 suits "Encore 1
 * jour", count 4 "Encore 4 jours". Overdue text already says "de retard", so its count must be
 * positive or a minus sign would appear.
 */
export default {
  projects: {
    title: 'Projets',
    project: 'Projet',
    due_date: 'Échéance : {{date}}',
    milestones_section: 'Jalons ({{count}})',
    milestone_target: 'Date cible : {{date}}',
    milestone_completed: 'Achevé : {{date}}',
    tasks_section: 'Tâches ({{completed}}/{{total}})',
    adding_tasks: 'Ajout de {{count}} tâches...',
    tasks_added_count: '{{count}} tâches ajoutées avec succès',
    form_title_new: 'Nouveau Projet',
    focus_invested_hours: 'Temps investi : {{hours}} h',
    focus_hours_short: '{{hours}} h',
    milestones_title: 'Jalons',
    days_left: {
      one: 'Encore {{count}} jour',
      other: 'Encore {{count}} jours',
    },
    days_overdue: {
      one: '{{count}} jour de retard',
      other: '{{count}} jours de retard',
    },
  },
};
