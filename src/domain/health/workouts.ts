import { dynamicKey, type Translate } from '@/i18n';

/** The signs of the workouts that have a name of their own under `health.workouts`. */
const WORKOUT_EMOJIS: Readonly<Record<string, string>> = {
  running: '🏃',
  running_treadmill: '🏃',
  walking: '🚶',
  hiking: '🥾',
  biking: '🚴',
  biking_stationary: '🚴',
  swimming_pool: '🏊',
  swimming_open_water: '🏊',
  strength_training: '🏋️',
  weightlifting: '🏋️',
  high_intensity_interval_training: '🔥',
  yoga: '🧘',
  pilates: '🧘',
  elliptical: '🏃',
  rowing: '🚣',
  rowing_machine: '🚣',
  stair_climbing: '🪜',
  badminton: '🏸',
  table_tennis: '🏓',
  tennis: '🎾',
  basketball: '⛹️',
  soccer: '⚽',
  golf: '⛳',
  skiing: '⛷️',
  snowboarding: '🏂',
  skating: '⛸️',
  rock_climbing: '🧗',
  dancing: '💃',
  boxing: '🥊',
  martial_arts: '🥋',
  stretching: '🤸',
  other_workout: '💪',
};

/** What a workout of a type is shown as; one that is new to the app keeps its own name. */
export function workoutMeta(type: string, t: Translate): { emoji: string; label: string } {
  const emoji = Object.hasOwn(WORKOUT_EMOJIS, type) ? WORKOUT_EMOJIS[type] : undefined;
  if (!emoji) return { emoji: '💪', label: type.replaceAll('_', ' ') };
  return { emoji, label: t(dynamicKey('health.workouts', type)) };
}
