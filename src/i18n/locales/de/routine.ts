/**
 * Labels the daily routine and its starter template in German. The preset_ entries name common
 * points of the day, from getting up to bedtime. create_template uses double quotes because its
 * text contains an apostrophe.
 */
export default {
  routine: {
    title: 'Tagesablauf',
    builder: {
      anchor_title: 'Name',
    },
    template: {
      title: 'Mein Tagesablauf',
      create_template: "Los geht's",
      default_template_name: 'Mein Tagesablauf',
      add_anchor: 'Routine hinzufügen',
      preset_wake_up: 'Aufstehen',
      preset_breakfast: 'Frühstück',
      preset_lunch: 'Mittagessen',
      preset_dinner: 'Abendessen',
      preset_sleep: 'Schlafenszeit',
      preset_work_start: 'Arbeitsbeginn',
      preset_work_end: 'Feierabend',
    },
  },
};
