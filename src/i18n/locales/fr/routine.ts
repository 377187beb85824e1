/**
 * Provides French text for the daily routine and its template presets. Duration has three shapes
 * with different placeholders: count 45 gives "45min", count 2 gives "2h", and hours 1 with mins
 * 30 gives "1h 30m". Passing {{count}} to `hour_min` would leave its two values unfilled.
 */
export default {
  routine: {
    title: 'Routine quotidienne',
    duration: {
      min: '{{count}}min',
      hour: '{{count}}h',
      hour_min: '{{hours}}h {{mins}}m',
    },
    item_types: {
      fridge: 'Frigo',
    },
    template: {
      title: 'Mon emploi du temps',
      preset_wake_up: 'Réveil',
      preset_breakfast: 'Petit-déjeuner',
      preset_lunch: 'Déjeuner',
      preset_dinner: 'Dîner',
      preset_sleep: 'Coucher',
      preset_work_start: 'Début du travail',
      preset_work_end: 'Fin du travail',
    },
  },
};
