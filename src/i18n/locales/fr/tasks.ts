/**
 * Supplies French text for tasks: labels, dates, prompts, statistics and completion notes. Key
 * case matters: priorities and statuses use uppercase keys such as IN_PROGRESS, categories
 * lowercase ones, and a lookup with the wrong case finds nothing. `date_format` puts the day
 * before the month, so day 5, month 3 and time 14:30 give "5/3 14:30"; its `weekdays` is an array
 * starting with Sunday at index 0, so order is its only link to the day. Percent signs stand in
 * the text, so {{rate}} must come without one: 80 gives "Progression : 80 %". The `\n\n` in
 * confirmations sets the warning apart from the question.
 */
export default {
  tasks: {
    title: 'Tâches',
    medication_complete_success_desc: '{{name}} coché.',
    categories: {
      work: 'Travail',
      health: 'Santé',
      personal: 'Personnel',
      finance: 'Finances',
      learning: 'Apprentissage',
      admin: 'Administration',
      shopping: 'Shopping',
      social: 'Social',
      home: 'Maison',
      travel: 'Voyage',
      creative: 'Créatif',
      family: 'Famille',
      hobby: 'Loisir',
      entertainment: 'Divertissement',
      other: 'Autre',
    },
    date_format: {
      today: "Aujourd'hui {{time}}",
      tomorrow: 'Demain {{time}}',
      yesterday: 'Hier {{time}}',
      weekday: '{{weekday}} {{time}}',
      date: '{{day}}/{{month}} {{time}}',
      completed_today: "Terminée aujourd'hui {{time}}",
      completed_yesterday: 'Terminée hier {{time}}',
      completed_weekday: 'Terminée {{weekday}} {{time}}',
      completed_date: 'Terminée le {{day}}/{{month}} {{time}}',
      weekdays: ['Dim', 'Lun', 'Mar', 'Mer', 'Jeu', 'Ven', 'Sam'],
    },
    priority: {
      LOW: 'Priorité faible',
      MEDIUM: 'Priorité moyenne',
      HIGH: 'Priorité élevée',
      URGENT: 'Urgent',
    },
    actions: {
      confirm_delete_message:
        'Voulez-vous vraiment supprimer la tâche « {{title}} » ?\n\nCette action est irréversible.',
    },
    detail: {
      title: 'Détails de la tâche',
      completion_rate: 'Progression : {{rate}} %',
      ai_decompose_message:
        "Utiliser l'IA pour décomposer la tâche « {{title}} » ?\n\nL'IA analysera le contenu et générera automatiquement une liste de sous-tâches détaillée.",
      decompose_result: "L'IA a généré {{count}} sous-tâches détaillées",
      clear_subtasks_message:
        'Voulez-vous vraiment effacer toutes les sous-tâches de « {{title}} » ?\n\nCela supprimera {{count}} sous-tâches de façon irréversible.',
      clear_result: '{{count}} sous-tâches supprimées',
      subtask_delete_confirm_message:
        'Voulez-vous vraiment supprimer la sous-tâche « {{title}} » ?\n\nCette action est irréversible.',
      tab_subtasks: 'Sous-tâches',
      focus_invested: 'Tu as déjà consacré {{duration}} à cette tâche !',
      mode_labels: {
        focus: 'Concentration',
        shortBreak: 'Pause courte',
        longBreak: 'Pause longue',
        countup: 'Chronomètre',
      },
    },
    status: {
      PENDING: 'En attente',
      IN_PROGRESS: 'En cours',
      COMPLETED: 'Terminée',
      CANCELLED: 'Annulée',
    },
    stats: {
      tasks_completed: '{{count}} tâches terminées',
      week_completion_rate: "Taux d'achèvement hebdomadaire {{rate}} %",
      weekly_focus_time: "Temps de concentration {{time}} | {{percentage}} % de l'objectif",
    },
    filter: {
      overdue_show_older: 'Afficher {{count}} tâches en retard plus anciennes',
      ai_reschedule_message: "J'ai {{count}} tâches en retard à replanifier. Peux-tu m'aider à les gérer ?",
      recurring_only: 'Tâches récurrentes',
    },
    heatmap: {
      completed_tasks: '{{date}} : {{count}} tâches terminées',
    },
    completion_note: {
      title: 'Terminé ! 🎉',
      subtitle: '« {{title}} » est fait',
      chat_done_named: 'Je viens de terminer « {{title}} ».',
    },
  },
};
