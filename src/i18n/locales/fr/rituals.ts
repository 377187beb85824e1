/**
 * Supplies French text for rituals, their schedules and their tone presets. Weekday keys run from
 * 1 for Monday to 7 for Sunday, unlike the habit labels, which start at 0 with Sunday, so an index
 * can't be passed from one set to the other. {{days}} also changes meaning: in `schedule_weekdays`
 * it is a text of day names, as in "Lun, Mer · 08:00", while in `summary_every_x_days` it is a
 * number, as in "Tous les 3 jours à 08:00". {{name}} is the companion, referred to as "il" in the
 * description.
 */
export default {
  rituals: {
    title: 'Rituels',
    description:
      'Ce sont vos rituels avec {{name}}. Il viendra aux heures convenues ; désactivez un rituel et ce contenu ne sera plus généré.',
    schedule_every_day: 'Chaque jour · {{times}}',
    schedule_weekdays: '{{days}} · {{times}}',
    weekday_short_1: 'Lun',
    weekday_short_2: 'Mar',
    weekday_short_3: 'Mer',
    weekday_short_4: 'Jeu',
    weekday_short_5: 'Ven',
    weekday_short_6: 'Sam',
    weekday_short_7: 'Dim',
    empty_custom:
      'Créez un nouveau rituel avec {{name}}, par ex. « rappelle-moi de faire le bilan de ma journée à 22h30 ».',
    daily_report: {
      title: 'Journal quotidien',
    },
    meal_recipe: {
      title: 'Idées de repas',
    },
    checkin: {
      title: 'Petits bonjours',
      summary_daily: 'Chaque jour à {{times}}',
      summary_every_x_days: 'Tous les {{days}} jours à {{times}}',
      summary_weekly: 'Chaque semaine à {{times}}',
      edit_hint: "Envie de changer l'heure ou le ton ? Dites-le à {{name}} dans le chat.",
    },
    supervision: {
      title: 'Supervision des tâches',
    },
    preset: {
      style_label: 'Ton',
      style_warm: 'Chaleureux',
      style_professional: 'Professionnel',
      style_minimal: 'Sobre',
      style_motivational: 'Motivant',
    },
  },
};
