/**
 * German text for the form that creates or edits a habit, with separate titles and success
 * messages for the two cases. The weekly target error states the accepted range of 1 to 7 days.
 */
export default {
  habit_form: {
    title_edit: 'Gewohnheit bearbeiten',
    title_new: 'Neue Gewohnheit erstellen',
    habit_name_placeholder: 'z.B.: Täglich 15 Minuten lesen',
    days_unit: 'Tage',
    times_unit: 'Mal',
    saving: 'Speichern...',
    errors: {
      invalid_target_days: 'Bitte gültige wöchentliche Zieltage eingeben (1-7 Tage)',
    },
    success: {
      habit_updated: 'Gewohnheit aktualisiert',
      habit_created: 'Gewohnheit erstellt',
    },
  },
};
