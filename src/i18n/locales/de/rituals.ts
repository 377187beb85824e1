/**
 * Describes the user's rituals in German: their schedules, the built-in kinds and the form for
 * custom ones. Weekday keys run from 1 for Monday to 7 for Sunday, unlike the Sunday-first array
 * in the tasks texts, so an index can't be shared between them unchanged. Schedules are joined
 * from ready-made parts: days "Mo, Mi" and times "09:00" give "Mo, Mi · 09:00". The hints state
 * limits as fixed text, six times a day for presets and three per custom ritual, so they have to
 * change along with those limits.
 */
export default {
  rituals: {
    title: 'Rituale',
    description:
      'Das sind deine Rituale mit {{name}}. Sie finden zu den vereinbarten Zeiten statt; schaltest du eines aus, wird dieser Inhalt nicht mehr erstellt.',
    schedule_every_day: 'Täglich · {{times}}',
    schedule_weekdays: '{{days}} · {{times}}',
    weekday_short_1: 'Mo',
    weekday_short_2: 'Di',
    weekday_short_3: 'Mi',
    weekday_short_4: 'Do',
    weekday_short_5: 'Fr',
    weekday_short_6: 'Sa',
    weekday_short_7: 'So',
    empty_custom:
      'Erstelle ein neues Ritual mit {{name}}, z. B. "erinnere mich um 22:30 an meinen Tagesrückblick".',
    daily_report: {
      title: 'Tägliches Journal',
    },
    meal_recipe: {
      title: 'Essensideen',
      description: 'Schlägt eine Stunde vor jeder Mahlzeit etwas zu essen vor.',
    },
    checkin: {
      title: 'Grüße',
      summary_daily: 'Täglich um {{times}}',
      summary_every_x_days: 'Alle {{days}} Tage um {{times}}',
      summary_weekly: 'Wöchentlich um {{times}}',
    },
    supervision: {
      title: 'Aufgaben-Betreuung',
    },
    preset: {
      daily_report_time_hint: 'Das Tagebuch wird täglich zur Tagesbeginn-Zeit erstellt. Zum Anpassen tippen.',
      hours_hint: 'Bis zu 6 Zeiten pro Tag, zur vollen Stunde, in deiner Zeitzone.',
      style_warm: 'Warm',
    },
    form: {
      title_label: 'Name',
      times_hint: 'Bis zu 3 Zeiten pro Ritual, in deiner Zeitzone.',
      weekdays_hint: 'Keine Auswahl = täglich.',
    },
  },
};
