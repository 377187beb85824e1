/**
 * Supplies the Italian text for rituals: their schedules, the built-in kinds, presets and the form
 * for custom ones. Weekday keys run from 1 for Monday to 7 for Sunday, so an index that starts on
 * Sunday or at 0 must be converted first. With days "Lun, Mer" and times "22:30",
 * schedule_weekdays reads "Lun, Mer · 22:30". The limits of 6 preset times and 3 custom times are
 * literal text, and choosing no weekday is described as meaning every day.
 */
export default {
  rituals: {
    title: 'Rituali',
    description:
      'Questi sono i tuoi rituali con {{name}}. Arriverà agli orari concordati; se ne disattivi uno, quel contenuto non verrà più generato.',
    schedule_every_day: 'Ogni giorno · {{times}}',
    schedule_weekdays: '{{days}} · {{times}}',
    weekday_short_1: 'Lun',
    weekday_short_2: 'Mar',
    weekday_short_3: 'Mer',
    weekday_short_4: 'Gio',
    weekday_short_5: 'Ven',
    weekday_short_6: 'Sab',
    weekday_short_7: 'Dom',
    empty_custom:
      'Crea un nuovo rituale con {{name}}, ad es. "ricordami di ripassare la giornata alle 22:30".',
    daily_report: {
      title: 'Diario quotidiano',
    },
    meal_recipe: {
      title: 'Idee per i pasti',
    },
    checkin: {
      title: 'Saluti',
      summary_daily: 'Ogni giorno alle {{times}}',
      summary_every_x_days: 'Ogni {{days}} giorni alle {{times}}',
      summary_weekly: 'Ogni settimana alle {{times}}',
      edit_hint: 'Vuoi cambiare orario o tono? Dillo a {{name}} in chat.',
    },
    supervision: {
      title: 'Supervisione attività',
    },
    preset: {
      meal_recipe_time_hint:
        'Gli orari dei pasti vengono dagli anchor pasto della tua routine. Tocca per modificare la routine.',
      hours_hint: 'Fino a 6 orari al giorno, in punto, nel tuo fuso orario.',
      push_channel: 'Notifica in-app',
      email_channel: 'Email',
    },
    form: {
      instruction_label: 'Cosa deve fare?',
      times_hint: 'Fino a 3 orari per rituale, nel tuo fuso orario.',
      weekdays_hint: 'Nessuna selezione = ogni giorno.',
    },
  },
};
