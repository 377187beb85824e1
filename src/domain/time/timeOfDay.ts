import { clock } from '@/platform/clock';

/**
 * A time alone, for a picker: on a day on which no clocks change, or some times would come back as others. It is given in
 * minutes or as "HH:mm"; left out, it is that of now.
 */
export function timeOfDay(time?: string | number): Date {
  if (typeof time === 'number') return new Date(2026, 0, 15, 0, time);
  const now = new Date(clock.now());
  const [hour = now.getHours(), minute = now.getMinutes()] = time?.split(':').map(Number) ?? [];
  return timeOfDay(hour * 60 + minute);
}
