import { twoDigits } from '@/domain/time/wallTime';

/** Seconds on a clock: "12:34", "1:02:05". */
export function formatRemaining(seconds: number): string {
  const whole = Math.max(0, Math.round(seconds));
  const hours = Math.floor(whole / 3600);
  const rest = [Math.floor((whole % 3600) / 60), whole % 60].map(twoDigits).join(':');
  return hours > 0 ? `${hours}:${rest}` : rest;
}
