/**
 * Carries German wording for project lists, the project form, deadlines and the project memory.
 * days_left and days_overdue are split into one and other because German changes the noun: a count
 * of 1 gives "Noch 1 Tag", a count of 3 "Noch 3 Tage". A due date of today has its own text,
 * due_today, so neither pair has to express zero days. The hour unit is part of focus_hours_short,
 * so callers pass the number alone.
 */
export default {
  projects: {
    title: 'Projekte',
    loading: 'Laden...',
    project: 'Projekt',
    tap_to_retry: 'Tippen zum Wiederholen',
    due_date: 'Fällig: {{date}}',
    archive_confirm:
      'Dieses Projekt archivieren? Es wird aus deiner aktiven Liste entfernt, Aufgaben bleiben erhalten.',
    view_memory: 'Projekt-Memory',
    memory_empty:
      'Noch kein Projekt-Memory. Setze die Unterhaltung mit Corvanta fort, dann baut die KI aus deinen Chats ein Memory für dieses Projekt auf.',
    memory_hint:
      'Corvanta AI wertet jede Nacht deine Unterhaltungen aus und aktualisiert das zugehörige Projekt-Memory.',
    form_title_new: 'Neues Projekt',
    form_title_edit: 'Projekt bearbeiten',
    others: 'Sonstige',
    add_project: 'Neues Projekt',
    focus_hours_short: '{{hours}} Std.',
    tab_open: 'Offen',
    tab_completed: 'Erledigt',
    next_up: 'Als Nächstes',
    memory_blocker: 'Hürde',
    memory_open_question: 'Offen',
    milestones_title: 'Meilensteine',
    stat_tasks: 'Aufgaben',
    stat_focus: 'Fokus',
    show_more: 'Mehr',
    show_less: 'Weniger',
    due_today: 'Heute fällig',
    not_set: 'Nicht festgelegt',
    days_left: {
      one: 'Noch {{count}} Tag',
      other: 'Noch {{count}} Tage',
    },
    days_overdue: {
      one: '{{count}} Tag überfällig',
      other: '{{count}} Tage überfällig',
    },
  },
};
