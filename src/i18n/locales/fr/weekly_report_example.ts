/**
 * Holds ready-written French sample content for a weekly report, with no placeholders, so it
 * displays exactly as typed. The pieces tell one story and should be edited together: the proposal
 * written in `top_task_1` is sent in next week's `task_1`, the focused mornings in
 * `pattern_content` lead to the advice in `suggestion_1`, and the low-energy day in `day_3` fits
 * the recovery praised in `strength_content`. The numbered keys are separate strings rather than
 * arrays, so adding an item here also needs a caller that asks for the new key. `summary` tells
 * the reader that the full analysis comes with a generated report.
 */
export default {
  weekly_report_example: {
    days: {
      mon: 'Lundi',
      tue: 'Mardi',
      wed: 'Mercredi',
      weekend: 'Week-end',
    },
    summary: {
      greeting: 'Votre résumé de la semaine est prêt',
      what_happened:
        "Votre rapport hebdomadaire est en préparation. Générez-en un nouveau pour voir l'analyse complète.",
      data_insight: 'Les aperçus apparaîtront une fois le rapport généré.',
      highlight_1: 'Votre meilleur temps de focus de la semaine',
      highlight_2: 'Une routine régulière, jour après jour',
    },
    projects: {
      main: 'Projet principal',
      learning: "Plan d'apprentissage",
    },
    daily: {
      day_1: "Un beau départ : deux tâches terminées avant que la semaine ne s'emballe.",
      day_2: 'Une journée de concentration profonde, avec votre plus longue session de la semaine.',
      day_3: "Moins d'énergie ce jour-là, et pourtant l'essentiel a avancé.",
    },
    insights: {
      pattern_title: 'Le matin vous réussit',
      pattern_content: "L'essentiel de votre travail concentré s'est fait avant midi.",
      strength_title: 'Vous revenez toujours',
      strength_content: 'Après une journée difficile, vous avez repris le fil dès le lendemain matin.',
    },
    data_insights: {
      top_task_1: 'Rédiger la proposition',
      top_task_2: 'Relire la maquette',
      top_task_3: 'Finir la leçon trois',
    },
    next_week: {
      summary:
        "La semaine prochaine a deux priorités, et de la place autour. Gardez-vous un peu d'air entre les gros blocs.",
      task_1: 'Envoyer la proposition',
      task_2: 'Préparer la démo',
      task_3: 'Faire une longue balade',
      suggestion_1: 'Placez la tâche la plus difficile dans la première heure de la matinée.',
      suggestion_2: 'Gardez un après-midi libre pour les imprévus.',
      reminder: "Un pas après l'autre. Vous vous en sortez bien.",
    },
  },
};
