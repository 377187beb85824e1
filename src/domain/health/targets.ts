/** What a day should bring. */
export const CALORIE_TARGET = 2100;
export const STEP_TARGET = 8000;
export const SLEEP_TARGET_MIN = 480;
export const WATER_TARGET_ML = 2500;

export const MEAL_PHOTO_LIMIT = 5;

export const CALORIE_COLOR = '#FB923C';

/** In grams, with the colour behind each sign. */
export const MACRO_TARGETS = [
  { key: 'carbsG', emoji: '🍞', tint: '#FCE7DC', labelKey: 'health.macros.carbs', target: 412 },
  { key: 'proteinG', emoji: '🥗', tint: '#E4F2DD', labelKey: 'health.macros.protein', target: 132 },
  { key: 'fatG', emoji: '🧈', tint: '#FBF0D5', labelKey: 'health.macros.fat', target: 160 },
  { key: 'fiberG', emoji: '🥦', tint: '#E4F2DD', labelKey: 'health.macros.fiber', target: 30 },
] as const;
