import { twoDigits } from './wallTime';

/** A length of time as a clock shows it: 03:27, or 1:02:05 from an hour on. */
export function runningTime(seconds: number): string {
  const whole = Math.max(0, Math.round(seconds));
  const hours = Math.floor(whole / 3600);
  const rest = `${twoDigits(Math.floor(whole / 60) % 60)}:${twoDigits(whole % 60)}`;
  return hours ? `${hours}:${rest}` : rest;
}
