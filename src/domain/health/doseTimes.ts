import { formatMinutes } from '@/domain/time/wallTime';

/** The named times of day, under `health.med_slots`. */
export const MED_SLOTS = ['morning', 'noon', 'evening', 'bedtime'] as const;

/** In minutes after midnight. */
export const MED_SLOT_MINUTES: Readonly<Record<string, number>> = {
  morning: 8 * 60,
  noon: 12 * 60,
  evening: 19 * 60,
  bedtime: 22 * 60 + 30,
} satisfies Record<(typeof MED_SLOTS)[number], number>;

export const isExactTime = (time: string): boolean => /^\d\d:\d\d$/.test(time);

/** Dozens of doses share a few times, and are compared with each other. */
const known = new Map<string, number>();

/** Minutes after midnight; 0 for a text that names no time. */
export function medTimeSortKey(time: string): number {
  const minutes = known.get(time) ?? minutesOf(time);
  known.set(time, minutes);
  return minutes;
}

function minutesOf(time: string): number {
  if (!isExactTime(time)) return slotMinutes(time) ?? 0;
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
}

/** Sorts times as they come in a day. */
export const byMedTime = (one: string, other: string): number => medTimeSortKey(one) - medTimeSortKey(other);

/** What a dose's time is shown as: HH:mm, also for a named one. */
export function medTimeLabel(time: string): string {
  const minutes = slotMinutes(time);
  return minutes === undefined ? time : formatMinutes(minutes);
}

const slotMinutes = (time: string) =>
  Object.hasOwn(MED_SLOT_MINUTES, time) ? MED_SLOT_MINUTES[time] : undefined;
